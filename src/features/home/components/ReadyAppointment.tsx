import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { JoinButton } from '@/features/appointments/shared/JoinButton';
import { DifferenceBetweenTwoDateInMinutes } from '@/foundation/format/DateUtils';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import { useIsOneColumn } from '../hooks/useIsOneColumn';
import { readyCard } from './readyCard';

/** A patient's appointment that is about to start, with its length. */
export function ReadyAppointment({ data, onPress }: { data: AppointmentDTO; onPress: () => void }) {
  const minutes = Number(DifferenceBetweenTwoDateInMinutes(data.endTime, data.startTime));
  const isOneColumn = useIsOneColumn();
  return (
    <View style={styles.card}>
      {!isOneColumn && (
        <View style={styles.disc}>
          {minutes > 0 ? (
            <>
              <Text h1 bold white style={styles.minutes}>
                {minutes}
              </Text>
              <Text h5 bold white>
                {t('AppointmentWizardDetails:mins')}
              </Text>
            </>
          ) : (
            <Icon name="clock" size={SIZES.ICON_LARGE} color={COLORS.WHITE} />
          )}
        </View>
      )}
      <View style={styles.words}>
        <Text h4 left>
          {t('appointmentCard:drName')}
        </Text>
        <Text h2 bold ternary left numberOfLines={isOneColumn ? 2 : 1} adjustsFontSizeToFit>
          {fullName(data.doctor)}
        </Text>
        <Text h4 left>
          {t(data.clinic ? 'AppointmentsScreen:clinicApproachingMsg' : 'appointmentCard:readySee')}
        </Text>
        {!data.clinic && <JoinButton name={fullName(data.doctor)} onPress={onPress} style={styles.join} />}
      </View>
    </View>
  );
}

const DISC = 96;

const styles = StyleSheet.create({
  card: { ...readyCard, flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    borderWidth: 6,
    // The palette's green, paled for the ring and darkened so that white reads on it.
    borderColor: '#D0EFE2',
    backgroundColor: '#377B5E',
  },
  minutes: { lineHeight: 28 },
  words: { flex: 1 },
  join: { marginTop: SIZES.BASE / 2 },
});
