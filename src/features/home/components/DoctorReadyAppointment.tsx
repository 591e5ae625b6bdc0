import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { isForSomeoneElse } from '@/features/appointments/shared/appointmentRules';
import { APPOINTMENT_TYPE_LABELS } from '@/features/appointments/shared/appointmentTypes';
import { JoinButton } from '@/features/appointments/shared/JoinButton';
import { patientNameOf } from '@/features/appointments/shared/patientNameOf';
import { convertToLocalOnlyTime, convertToLocalOnlyTimeAr } from '@/foundation/format/dates';
import { convertToLocalInDigitsFormatOnlyYear } from '@/foundation/format/DateUtils';
import { fullName } from '@/foundation/format/fullName';
import { isRTL, t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import { useIsOneColumn } from '../hooks/useIsOneColumn';
import { readyCard } from './readyCard';
import { Traits } from './Traits';

/** A doctor's appointment that is about to start. */
export function DoctorReadyAppointment({ data, onPress }: { data: AppointmentDTO; onPress: () => void }) {
  const { clinic, startTime, appointmentType } = data;
  const typeLabel = appointmentType && APPOINTMENT_TYPE_LABELS[appointmentType];
  const isOneColumn = useIsOneColumn();
  const { row, grows, when, bottom }: Partial<typeof styles> = isOneColumn ? {} : styles;
  return (
    <View style={styles.card}>
      <View style={row}>
        <View style={grows}>
          <Text h5 left>
            {t('registerScreen:userPatient')}
          </Text>
          <Text h3 bold ternary left numberOfLines={2}>
            {patientNameOf(data)}
          </Text>
          {/* Age and blood group on record are not those of somebody else who comes, so we leave them out. */}
          {isForSomeoneElse(data) ? (
            <Text h5 left numberOfLines={2}>
              {`${t('AppointmentsScreen:forSomeoneElse')}: ${fullName(data.patientMeta)}`}
            </Text>
          ) : (
            <Traits patient={data.patient} />
          )}
        </View>
        <View style={when}>
          <Text h5>{t('AppointmentWizard:time')}</Text>
          <Text h3 bold ternary>
            {(isRTL ? convertToLocalOnlyTimeAr : convertToLocalOnlyTime)(startTime)}
          </Text>
          <Text h4>{convertToLocalInDigitsFormatOnlyYear(startTime)}</Text>
        </View>
      </View>
      <View style={[row, bottom]}>
        <View style={grows}>
          <Text h4 bold ternary left>
            {t(clinic ? 'AppointmentDetails:clinic' : 'AppointmentDetails:online')}
          </Text>
          {!!typeLabel && (
            <Text h5 left>
              {t(typeLabel)}
            </Text>
          )}
        </View>
        {!clinic && (
          <JoinButton name={patientNameOf(data)} width={isOneColumn ? '100%' : '50%'} onPress={onPress} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...readyCard, justifyContent: 'space-evenly' },
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  grows: { flex: 1 },
  when: { alignItems: 'flex-end' },
  bottom: { alignItems: 'center' },
});
