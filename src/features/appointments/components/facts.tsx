/** The rows of the details, in the groups that both roles share. */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { walletText } from '@/features/wallet/shared/walletText';
import {
  convertToLocal,
  convertToLocalAr,
  DifferenceBetweenTwoDateInMinutes,
  getTimeFromDate,
  getTimeFromDateAr,
} from '@/foundation/format/DateUtils';
import { getCancellationReasonArabic } from '@/foundation/format/getCancellationReasonArabic';
import { isRTL, t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import { hasCancelReason, isPayLater, kindOf } from '../shared/appointmentRules';
import { APPOINTMENT_TYPE_LABELS } from '../shared/appointmentTypes';
import { Section } from './Section';
import { AppointmentStatusDot, PaymentStatusDot } from './statusDots';

type Props = { appointment: AppointmentDTO };

/** A label, and beside it a text or whatever else says its value. */
export const FactRow = ({
  label,
  first,
  children,
}: {
  label: TranslationKey;
  first?: boolean;
  children?: ReactNode;
}) => (
  <View role="group" aria-label={t(label)} style={[styles.row, !first && styles.parted]}>
    <Text h4 left secondary style={styles.label}>
      {t(label)}
    </Text>
    <View style={styles.value}>
      {typeof children === 'string' ? (
        <Text h4 bold left ternary>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  </View>
);

export const StatusFacts = ({ appointment }: Props) => (
  <>
    <FactRow first label="AppointmentDetails:appointmentStatus">
      <AppointmentStatusDot appointment={appointment} />
    </FactRow>
    <FactRow label="AppointmentDetails:paymentStatus">
      <PaymentStatusDot appointment={appointment} />
    </FactRow>
  </>
);

function paymentMethodOf(appointment: AppointmentDTO) {
  if (appointment.fee === 0) return t('AppointmentDetails:noFee');
  if (appointment.paymentStatus == null) return '';
  if (isPayLater(appointment)) return t('AppointmentDetails:payLater');
  return t(appointment.promoPaid ? 'AppointmentDetails:paidWithPromo' : 'AppointmentDetails:paidWithCredit');
}

/** The fee is the record's own, which already holds the country's percentage. */
export const FeeFacts = ({ appointment }: Props) => (
  <>
    <FactRow label="doctorProfile:fee">
      {walletText(appointment.fee, appointment.appointmentGeneralMeta?.currencyUsedMeta?.currentUSDToLYDRate)}
    </FactRow>
    <FactRow label="Wallet:paymentMethod">{paymentMethodOf(appointment)}</FactRow>
  </>
);

/** A line must not break between "6:55" and "pm". */
const withWholeTimes = (text: string) => text.replace(/(:\d\d) /g, '$1\u00a0');

/** From the appointment's id to its place. */
export function BookingFacts({ appointment }: Props) {
  const { appointmentId, createdAt, startTime, endTime, appointmentType, clinic } = appointment;
  const [dateTime, time] = isRTL ? [convertToLocalAr, getTimeFromDateAr] : [convertToLocal, getTimeFromDate];
  const isInstant = kindOf(appointment) === 'instant';
  const minutes = DifferenceBetweenTwoDateInMinutes(endTime, startTime);
  const start = dateTime(startTime);
  // Messaging has none.
  const hasSpan = Number(minutes) > 0;
  const unit = t(minutes === '10' ? 'AppointmentWizardDetails:min' : 'AppointmentWizardDetails:mins');
  const type = appointmentType && APPOINTMENT_TYPE_LABELS[appointmentType];
  const online = t(isInstant ? 'profileScreen:instantAppointment' : 'AppointmentDetails:online');
  return (
    <>
      <FactRow label="AppointmentDetails:appointmentId">{String(appointmentId)}</FactRow>
      <FactRow label="AppointmentDetails:bookedAt">{withWholeTimes(dateTime(createdAt))}</FactRow>
      {!!start && (
        <FactRow label="AppointmentDetails:time">
          {withWholeTimes(hasSpan ? `${start} - ${time(endTime)}` : start)}
        </FactRow>
      )}
      {hasSpan && !isInstant && <FactRow label="AppointmentDetails:duration">{`${minutes} ${unit}`}</FactRow>}
      <FactRow label="AppointmentDetails:type">{type ? t(type) : ''}</FactRow>
      <FactRow label="AppointmentDetails:clinic">{clinic ? clinic.name : online}</FactRow>
    </>
  );
}

export const CancelReason = ({ appointment }: Props) =>
  hasCancelReason(appointment) &&
  !!appointment.rejectReason && (
    <Section title="AppointmentDetails:cancelReason">
      <TypedText text={getCancellationReasonArabic(appointment.rejectReason)} />
    </Section>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.BASE / 2 },
  parted: { paddingTop: SIZES.BASE * 0.75, borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  label: { width: '46%' },
  value: { flex: 1 },
});
