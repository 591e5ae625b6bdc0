import { useState } from 'react';
import { HtmlText } from '@/components/HtmlText';
import { IconButton } from '@/components/IconButton';
import { AppointmentRecordEditor } from '@/features/clinicalNotes/shared/AppointmentRecordEditor';
import { recordTextOf } from '@/features/clinicalNotes/shared/recordTextOf';
import { RECORD_TITLES } from '@/features/clinicalNotes/shared/recordTitles';
import type { RecordEditors } from '@/features/clinicalNotes/shared/useRecordEditors';
import type { RecordEditorType } from '@/features/clinicalNotes/state/textRecords';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { canEditNotes, isAhead } from '../shared/appointmentRules';
import { Section, SectionNote } from './Section';

interface DoctorNoteProps {
  appointment: AppointmentDTO;
  type: RecordEditorType;
  editors: RecordEditors;
}

/** One of the texts that the doctor writes about a visit, with its pencil. */
export function DoctorNote({ appointment, type, editors }: DoctorNoteProps) {
  // What has just been saved stands in for the record's text until the record has been read again.
  const [saved, setSaved] = useState<{ html: string; over: AppointmentDTO }>();
  const html = saved?.over === appointment ? saved.html : recordTextOf(appointment, type);
  const title = RECORD_TITLES[type];
  const canEdit = canEditNotes(appointment);
  const isEditing = canEdit && editors.isOpen(type);

  const pencil = (
    <IconButton
      name={isEditing ? 'close' : 'pencil'}
      size={20}
      label={`${t(isEditing ? 'Generic:dismiss' : 'healthRecords:edit')}, ${t(title)}`}
      // Only Cancel throws words away.
      disabled={editors.isUnsaved(type)}
      onPress={() => editors.toggle(type)}
    />
  );
  return (
    <Section title={title} action={canEdit && pencil}>
      {isEditing ? (
        <AppointmentRecordEditor
          type={type}
          appointmentId={appointment.appointmentId}
          intialHtml={html}
          onSaved={(sent) => setSaved({ html: sent, over: appointment })}
          onUnsavedChange={(isUnsaved) => editors.markUnsaved(type, isUnsaved)}
        />
      ) : isAhead(appointment) ? (
        <SectionNote text="appointmentCard:haveToUpdate" />
      ) : (
        <HtmlText html={html} empty={<SectionNote />} />
      )}
    </Section>
  );
}
