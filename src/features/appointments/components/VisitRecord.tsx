/*
 * Lays out what came of a visit in a fixed order: diagnosis, lab tests, prescription, follow-up.
 * The first and last sections stand even when empty, with a remark inside, while the two in the
 * middle render nothing when they have nothing to show.
 */
import { HtmlText } from '@/components/HtmlText';
import { useAtTime } from '@/foundation/clock';
import type { TranslationKey } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { isAhead } from '../shared/appointmentRules';
import { diagnosisOf } from '../shared/diagnosisOf';
import { PrescriptionSection } from './PrescriptionSection';
import { Requisitions } from './Requisitions';
import { Section, SectionNote } from './Section';

/** The doctor's notes and orders, as both roles' cards show them. */
export function VisitRecord({ appointment }: { appointment: AppointmentDTO }) {
  const isYetToCome = useAtTime((now) => isAhead(appointment, now));
  // For an empty text, the remark before the visit says that it will be updated. Afterwards
  // `undefined` is passed, which lets `SectionNote` fall back to its default, "no data found".
  const note = (title: TranslationKey, html?: string | null) => (
    <Section title={title}>
      <HtmlText
        html={html}
        empty={<SectionNote text={isYetToCome ? 'appointmentCard:willBeUpdated' : undefined} />}
      />
    </Section>
  );
  return (
    <>
      {note('Appoinments:diagnosis', diagnosisOf(appointment))}
      <Requisitions groups={appointment.appointmentLabDTOs ?? []} />
      <PrescriptionSection appointment={appointment} />
      {note('Appoinments:followUpInstructions', appointment.followUpInstructions)}
    </>
  );
}
