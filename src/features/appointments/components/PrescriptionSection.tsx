import { HtmlText } from '@/components/HtmlText';
import { hasWords } from '@/features/clinicalNotes/state/recordHtml';
import { recordTextOf } from '@/features/clinicalNotes/state/recordTextOf';
import type { AppointmentDTO } from '@/records';
import { Medications, medicationsOf } from './Medications';
import { Section } from './Section';

/** All that the doctor has prescribed, if anything: medicines picked from a list, and his own words. */
export function PrescriptionSection({ appointment }: { appointment: AppointmentDTO }) {
  const words = recordTextOf(appointment, 'prescription');
  if (medicationsOf(appointment).length === 0 && !hasWords(words)) return null;
  return (
    <Section title="Appoinments:prescription">
      <Medications appointment={appointment} />
      <HtmlText html={words} />
    </Section>
  );
}
