import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { bloodGroupText } from '@/foundation/format/bloodGroupText';
import { getAgeInYears } from '@/foundation/format/DateUtils';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';

/** Who the patient is, and why they came. */
export function PatientFacts({ appointment: { patient, problemDetails } }: { appointment: AppointmentDTO }) {
  const age = getAgeInYears(patient?.dateOfBirth ?? '');
  const facts: [IconName, string | undefined][] = [
    [patient?.gender === 'F' ? 'female' : 'male', age === undefined ? undefined : String(age)],
    ['drop', patient?.bloodGroup ? bloodGroupText(patient.bloodGroup) : undefined],
  ];
  return (
    <>
      {patient && (
        <View>
          <Text h2 bold left ternary>
            {fullName(patient)}
          </Text>
          <View style={styles.facts}>
            {facts.map(([icon, fact]) => (
              <View key={icon} style={styles.fact}>
                <Icon name={icon} size={20} color={COLORS.TEXT_PRIMARY} />
                {!!fact && <Text h4>{fact}</Text>}
              </View>
            ))}
          </View>
        </View>
      )}
      {!!problemDetails && (
        <View>
          <Text h4 left>
            {t('AppointmentWizardDetails:problemDescription')}
          </Text>
          <TypedText bold text={problemDetails} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: SIZES.BASE, marginTop: SIZES.BASE / 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 4 },
});
