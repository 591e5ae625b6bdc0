import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { Text } from '@/components/Text';
import { wordsOf } from '@/features/clinicalNotes/shared/wordsOf';
import { useAtTime } from '@/foundation/clock';
import type { TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import { isAhead } from '../shared/appointmentRules';
import { diagnosisOf } from '../shared/diagnosisOf';
import { Requisitions } from './Requisitions';
import { Section, SectionNote } from './Section';

/** What the doctor wrote and ordered, as both roles' cards show it. */
export function VisitRecord({ appointment }: { appointment: AppointmentDTO }) {
  const isYetToCome = useAtTime((now) => isAhead(appointment, now));
  const medications = (appointment.appointmentPrescriptionDTO ?? [])
    .map((each) => wordsOf(each).medication)
    .filter(Boolean);
  const note = (title: TranslationKey, html?: string | null) => (
    <Section title={title}>
      {isYetToCome ? (
        <SectionNote text="appointmentCard:willBeUpdated" />
      ) : (
        <HtmlText html={html} empty={<SectionNote />} />
      )}
    </Section>
  );
  return (
    <>
      {note('Appoinments:diagnosis', diagnosisOf(appointment))}
      <Requisitions groups={appointment.appointmentLabDTOs ?? []} />
      {medications.length > 0 && (
        <Section title="Appoinments:prescription">
          <View style={styles.chips}>
            {medications.map((medication, place) => (
              <View key={place} style={styles.chip}>
                <Text h4 left ternary>
                  {medication}
                </Text>
              </View>
            ))}
          </View>
        </Section>
      )}
      {note('Appoinments:followUpInstructions', appointment.followUpInstructions)}
    </>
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
