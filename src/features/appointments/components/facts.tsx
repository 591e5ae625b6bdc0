/** Groups of rows that the patient's and the doctor's page of an appointment share. */
import { FactRow } from '@/components/FactRow';
import { TypedText } from '@/components/TypedText';
import { walletText } from '@/features/wallet/shared/walletText';
import { convertToLocal, convertToLocalAr } from '@/foundation/format/dates';
import {
  DifferenceBetweenTwoDateInMinutes,
  getTimeFromDate,
  getTimeFromDateAr,
} from '@/foundation/format/DateUtils';
import { getCancellationReasonArabic } from '@/foundation/format/getCancellationReasonArabic';
import { withWholeTimes } from '@/foundation/format/withWholeTimes';
import { isRTL, t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { useExchangeRate } from '@/store/useExchangeRate';
import { usePrices } from '@/store/usePrices';
import { canPay, hasCancelReason, isPayLater, kindOf } from '../shared/appointmentRules';
import { APPOINTMENT_TYPE_LABELS } from '../shared/appointmentTypes';
import { Section } from './Section';
import { AppointmentStatusDot, PaymentStatusDot } from './statusDots';

type Props = { appointment: AppointmentDTO };

/**
 * The payment row keeps its label even when `PaymentStatusDot` renders nothing for lack of a
 * status.
 */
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

/**
 * The order of the checks matters. A fee of 0 comes first, so a free appointment reads "no fee"
 * whatever its payment status or promo flag says. What passes the first three checks was paid,
 * either with a promo or with credit.
 */
function paymentMethodOf(appointment: AppointmentDTO) {
  if (appointment.fee === 0) return t('AppointmentDetails:noFee');
  // The loose comparison catches null and undefined, but lets a status of 0 go on to the checks
  // below.
  if (appointment.paymentStatus == null) return '';
  if (isPayLater(appointment)) return t('AppointmentDetails:payLater');
  return t(appointment.promoPaid ? 'AppointmentDetails:paidWithPromo' : 'AppointmentDetails:paidWithCredit');
}

/** Shows the fee as the record has it: the country's percentage is already in it. */
export function FeeFacts({ appointment }: Props) {
  const prices = usePrices();
  // Either level of the metadata may be absent; the rate of the booking is then undefined.
  const { currencyUsedMeta } = appointment.appointmentGeneralMeta ?? {};
  // A fee that is still to be paid will be charged at today's rate, not at that of the booking.
  const isAtTodaysRate = useExchangeRate().known && canPay(appointment);
  // Undefined leaves the conversion to the current `prices`. With a booking rate of 5, a fee that
  // can still be paid passes undefined once today's rate is known; a fee that can no longer be
  // paid, or an unknown rate of today, passes 5.
  const rate = isAtTodaysRate ? undefined : currencyUsedMeta?.currentUSDToLYDRate;
  return (
    <>
      <FactRow label="doctorProfile:fee">{walletText(prices, appointment.fee, rate)}</FactRow>
      <FactRow label="Wallet:paymentMethod">{paymentMethodOf(appointment)}</FactRow>
    </>
  );
}

/** The rows from the appointment's id to its place. */
export function BookingFacts({ appointment }: Props) {
  const { appointmentId, createdAt, startTime, endTime, appointmentType, clinic } = appointment;
  // The two formatters are switched as a pair, so that a span never mixes the languages of its
  // start and end.
  const [dateTime, time] = isRTL ? [convertToLocalAr, getTimeFromDateAr] : [convertToLocal, getTimeFromDate];
  const isInstant = kindOf(appointment) === 'instant';
  // The result is compared as a string below, and turned into a number just to test for a length.
  const minutes = DifferenceBetweenTwoDateInMinutes(endTime, startTime);
  // An empty result drops the whole time row, so no dash or bare end time is shown without a
  // start.
  const start = dateTime(startTime);
  // A visit by messages has no length.
  const hasSpan = Number(minutes) > 0;
  // The exact string "10" takes the first unit; "15" or "30" takes the second. A comparison with
  // the number 10 would never match a string.
  const unit = t(minutes === '10' ? 'AppointmentWizardDetails:min' : 'AppointmentWizardDetails:mins');
  // Stays empty for an appointment without a type and for a type that has no label; the row then
  // shows an empty value.
  const type = appointmentType && APPOINTMENT_TYPE_LABELS[appointmentType];
  // Used when there is no clinic. An instant appointment that has a clinic shows the clinic's
  // name.
  const online = t(isInstant ? 'profileScreen:instantAppointment' : 'AppointmentDetails:online');
  // A visit from 10:00 to 10:30 shows both times in one row and "30" with its unit in the next. An
  // instant one keeps the span but has no duration row. With equal start and end, `hasSpan` is
  // false, and the start stands alone.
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

/**
 * The `!!` turns an empty reason into false, which React skips; a bare string outside a text
 * element is an error in React Native.
 */
export const CancelReason = ({ appointment }: Props) =>
  hasCancelReason(appointment) &&
  !!appointment.rejectReason && (
    <Section title="AppointmentDetails:cancelReason">
      <TypedText text={getCancellationReasonArabic(appointment.rejectReason)} />
    </Section>
  );
