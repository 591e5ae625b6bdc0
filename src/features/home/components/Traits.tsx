import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { useAtTime } from '@/foundation/clock';
import { ageAt } from '@/foundation/format/fromNow';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentPatient } from '@/records';
import { shortBloodGroup } from '../rules/shortBloodGroup';

/** A patient's gender, age and blood group. What the record lacks is left out. */
export function Traits({
  patient,
}: {
  patient?: Pick<Partial<AppointmentPatient>, 'gender' | 'dateOfBirth' | 'bloodGroup'> | null;
}) {
  const age = useAtTime((now) => ageAt(now, patient?.dateOfBirth));
  const bloodGroup = shortBloodGroup(patient?.bloodGroup);
  return (
    <View style={styles.line}>
      <View style={styles.trait}>
        {patient?.gender === 'F' && <Icon name="female" size={18} color={COLORS.DRIBBBLE} />}
        {patient?.gender === 'M' && <Icon name="male" size={18} />}
        {age !== undefined && <Text h4>{age}</Text>}
      </View>
      {!!bloodGroup && (
        <View style={styles.trait}>
          <Icon name="drop" size={18} color={COLORS.RED} />
          <Text h4 style={styles.bloodGroup}>
            {bloodGroup}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SIZES.BASE },
  trait: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 4 },
  bloodGroup: { writingDirection: 'ltr' },
});
