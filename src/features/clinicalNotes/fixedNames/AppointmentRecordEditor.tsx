import type { AppointmentId } from '@/records';
import type { RecordEditorType } from '../state/textRecords';
import { NoteEditor } from '../shared/NoteEditor';
import { useNote } from '../shared/useNote';

interface AppointmentRecordEditorProps {
  type: RecordEditorType;
  /** The stored text: where the editor starts, and what a change is told against. */
  intialHtml: string;
  appointmentId: AppointmentId;
}

/** Edits one text of an appointment in place. Whether the doctor may is for its host to say. */
export const AppointmentRecordEditor = (props: AppointmentRecordEditorProps) => (
  <Editor key={`${props.appointmentId} ${props.type}`} {...props} />
);

const Editor = ({ type, intialHtml, appointmentId }: AppointmentRecordEditorProps) => (
  <NoteEditor note={useNote(type, { appointmentId, text: intialHtml })} />
);
