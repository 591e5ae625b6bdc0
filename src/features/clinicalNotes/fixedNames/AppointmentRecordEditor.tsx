import type { AppointmentId } from '@/records';
import type { RecordEditorType } from '../state/textRecords';
import { NoteEditor } from '../shared/NoteEditor';
import { useNote } from '../shared/useNote';

interface AppointmentRecordEditorProps {
  type: RecordEditorType;
  /** The stored text. The editor starts with it, and counts as unsaved what differs from it. */
  intialHtml: string;
  appointmentId: AppointmentId;
}

/** Edits one text of an appointment in place. It checks no permission: render it only where the doctor may write. */
export const AppointmentRecordEditor = (props: AppointmentRecordEditorProps) => (
  <Editor key={`${props.appointmentId} ${props.type}`} {...props} />
);

const Editor = ({ type, intialHtml, appointmentId }: AppointmentRecordEditorProps) => (
  <NoteEditor note={useNote(type, { appointmentId, text: intialHtml })} />
);
