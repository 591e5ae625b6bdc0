import { HtmlText } from '@/components/HtmlText';
import { IconButton } from '@/components/IconButton';
import { UntakenText } from '@/components/UntakenText';
import { NoteEditor } from '@/features/clinicalNotes/shared/NoteEditor';
import { RECORD_TITLES } from '@/features/clinicalNotes/shared/recordTitles';
import { useNote } from '@/features/clinicalNotes/shared/useNote';
import { recordTextOf } from '@/features/clinicalNotes/state/recordTextOf';
import type { RecordEditorType } from '@/features/clinicalNotes/state/textRecords';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import * as rules from '../shared/appointmentRules';
import { useAllowed } from '../shared/useAllowed';
import { Medications, medicationsOf } from './Medications';
import { Section, SectionNote } from './Section';

const NOTE_RULES = { canEdit: rules.canEditNotes, takesWords: rules.canPrescribe, isAhead: rules.isAhead };

interface DoctorNoteProps {
  appointment: AppointmentDTO;
  type: RecordEditorType;
  isOpen: boolean;
  onToggle: () => void;
}

/** One of the texts that the doctor writes about a visit, with its pencil. */
export function DoctorNote({ appointment, type, isOpen, onToggle }: DoctorNoteProps) {
  const note = useNote(type, {
    appointmentId: appointment.appointmentId,
    text: recordTextOf(appointment, type),
    record: appointment,
  });
  const title = RECORD_TITLES[type];
  const { canEdit, takesWords, isAhead } = useAllowed(appointment, NOTE_RULES);
  // Unsaved words keep the editor open even before the start, when `canEdit` is false: a call can begin early.
  const isEditing = note.isUnsaved ? takesWords : canEdit && isOpen;
  const isPrescribed = type === 'prescription' && medicationsOf(appointment).length > 0;

  const pencil = (
    <IconButton
      name={isEditing ? 'close' : 'pencil'}
      size={20}
      label={`${t(isEditing ? 'Generic:dismiss' : 'healthRecords:edit')}, ${t(title)}`}
      // Unsaved words keep the editor open. Only its own Cancel throws them away.
      disabled={note.isUnsaved}
      onPress={onToggle}
    />
  );
  return (
    <Section title={title} action={canEdit && pencil}>
      {isPrescribed && <Medications appointment={appointment} />}
      {isEditing ? (
        <NoteEditor note={note} />
      ) : (
        <HtmlText
          html={note.stored}
          empty={
            !isPrescribed &&
            !note.isUnsaved && <SectionNote text={isAhead ? 'appointmentCard:haveToUpdate' : undefined} />
          }
        />
      )}
      {note.isUnsaved && !isEditing && (
        <UntakenText onDiscard={note.discard}>
          <HtmlText selectable html={note.html} />
        </UntakenText>
      )}
    </Section>
  );
}
