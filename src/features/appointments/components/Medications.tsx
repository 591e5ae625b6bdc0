import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { wordsOf } from '@/features/clinicalNotes/shared/wordsOf';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';

export const medicationsOf = ({ appointmentPrescriptionDTO }: AppointmentDTO) =>
  (appointmentPrescriptionDTO ?? []).map((each) => wordsOf(each).medication).filter(Boolean);

/** The names of the medicines that the doctor has picked from a list, if any. */
export function Medications({ appointment }: { appointment: AppointmentDTO }) {
  const medications = medicationsOf(appointment);
  if (medications.length === 0) return null;
  return (
    <View style={styles.chips}>
      {medications.map((medication, place) => (
        <View key={place} style={styles.chip}>
          <Text h4 left ternary>
            {medication}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZES.BASE / 2 },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: SIZES.BASE * 0.75,
    paddingVertical: SIZES.BASE / 4,
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.GREY_LIGHT,
  },
});
