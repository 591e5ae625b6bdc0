import type { PickedFile } from '@/platform/documentPicker';
import type { RecordKind, RecordOf, RecordRequests, StoredFile } from '@/records';

/** What a patient writes in sentences, under the names that the kinds have for it. */
export const RECORD_TEXTS = ['comments', 'description', 'doctorDirections'];

/** An attachment as a form holds it. */
export type RecordFile = PickedFile | StoredFile;

/** Undefined stands for a stored list that cannot be read, and which a save must therefore leave alone. */
export type FormFiles = RecordFile[] | undefined;

export interface RecordSaveRequest<Kind extends RecordKind = RecordKind> {
  /** With `id` in an update. */
  data: RecordRequests[Kind] & { id?: number };
  /** For an update: the record as the form found it, and what would go out without an edit. */
  opened?: RecordOf<Kind>;
  was?: RecordRequests[Kind];
  /** All files that the record is to have. Without the list its files stay as they are. */
  filesData?: RecordFile[];
  /** For an add: the key of the form that sends it, whose next try goes on where this one stopped. */
  draftKey?: string;
  /** For an add: the record that the page knows to be made, and which it now corrects. */
  madeId?: number;
  /** What the page has sent before. The server may hold any of it. */
  tried?: Pick<RecordSaveRequest<Kind>, 'data' | 'filesData'>[];
}

/** What a save throws when the record itself is stored, and a later step has failed. */
export interface UnfinishedSave {
  /** So that the lists are read again. */
  inDoubt: true;
  madeId: number;
  /** The name of the file that could not be read, where that is the reason. */
  unreadableFile?: string;
  /** All that is missing is the removal of files. */
  keepsRemoved?: boolean;
}

/** An entry of a list that a form chooses from. */
export interface LookupOption {
  id: number;
  value: string;
  label: string;
}
