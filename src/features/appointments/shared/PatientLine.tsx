import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { useAtTime } from '@/foundation/clock';
import { bloodGroupText } from '@/foundation/format/bloodGroupText';
import { ageAt } from '@/foundation/format/fromNow';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentPatient } from '@/records';

/** Gender, age and blood group. What the record lacks is left out: a doctor must not take a guess for a fact. */
export function PatientLine({ gender, dateOfBirth, bloodGroup }: Partial<AppointmentPatient>) {
  const age = useAtTime((now) => ageAt(now, dateOfBirth));
  const isFemale = gender === 'F';
  return (
    <View style={styles.line}>
      {!!gender && (
        <Trait
          icon={isFemale ? 'female' : 'male'}
          text={t(isFemale ? 'RegReview:female' : 'RegReview:male')}
        />
      )}
      {age !== undefined && <Trait text={`${t('settingsScreen:age')} ${age}`} />}
      {!!bloodGroup && <Trait icon="drop" text={bloodGroupText(bloodGroup)} />}
    </View>
  );
}

const Trait = ({ icon, text }: { icon?: IconName; text: string }) => (
  <View style={styles.trait}>
    {icon && <Icon name={icon} size={18} color={COLORS.TEXT_PRIMARY} />}
    <Text h4 ternary>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SIZES.BASE },
  trait: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 4 },
});
