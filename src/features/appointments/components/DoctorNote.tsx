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
import { Section, SectionNote } from './Section';

const NOTE_RULES = { canEdit: rules.canEditNotes, isAhead: rules.isAhead };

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
  const { canEdit, isAhead } = useAllowed(appointment, NOTE_RULES);
  // Words that are not saved keep their editor open, wherever they were typed.
  const isEditing = canEdit && (isOpen || note.isUnsaved);

  const pencil = (
    <IconButton
      name={isEditing ? 'close' : 'pencil'}
      size={20}
      label={`${t(isEditing ? 'Generic:dismiss' : 'healthRecords:edit')}, ${t(title)}`}
      // Only Cancel throws words away.
      disabled={note.isUnsaved}
      onPress={onToggle}
    />
  );
  return (
    <Section title={title} action={canEdit && pencil}>
      {isEditing ? (
        <NoteEditor note={note} />
      ) : note.isUnsaved ? (
        <UntakenText onDiscard={note.discard}>
          <HtmlText selectable html={note.html} />
        </UntakenText>
      ) : isAhead ? (
        <SectionNote text="appointmentCard:haveToUpdate" />
      ) : (
        <HtmlText html={note.html} empty={<SectionNote />} />
      )}
    </Section>
  );
}
