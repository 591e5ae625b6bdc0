import type { PickedFile } from '@/platform/documentPicker';
import type { RecordKind, RecordOf, RecordRequests, StoredFile } from '@/records';

/** The fields in which a patient writes sentences. Each kind of record has one of them. */
export const RECORD_TEXTS = ['comments', 'description', 'doctorDirections'];

/** A file in a form: one that was just picked on this phone, or one that is stored on the server. */
export type RecordFile = PickedFile | StoredFile;

/** The files in a form. Undefined means that the stored list cannot be read, so a save must not touch it. */
export type FormFiles = RecordFile[] | undefined;

export interface RecordSaveRequest<Kind extends RecordKind = RecordKind> {
  /** The fields of the record. An update also needs its `id`. */
  data: RecordRequests[Kind] & { id?: number };
  /** For an update: the record as it was when the form was opened. */
  opened?: RecordOf<Kind>;
  /** For an update: `data` as it would be if nothing had been edited. */
  was?: RecordRequests[Kind];
  /** All files that the record should have. Without this list its files stay as they are. */
  filesData?: RecordFile[];
  /** For an add: the draft key of its form, by which the next try finds what this one has made. */
  draftKey?: string;
  /** For an add: the id of the record that an earlier try from this page has made. */
  madeId?: number;
  /** What this page has sent before. If an answer was lost, the server may hold any of it. */
  tried?: Pick<RecordSaveRequest<Kind>, 'data' | 'filesData'>[];
}

/** What a save throws when the record itself is stored, and a later step has failed. */
export interface UnfinishedSave {
  /** Always true, since something has been stored although the save has failed. */
  inDoubt: true;
  madeId: number;
  /** The name of the file that could not be read, where that is the reason. */
  unreadableFile?: string;
  /** True if no new file is missing, and only the removal of old ones has failed. */
  keepsRemoved?: boolean;
}

/** An entry of a list that a form chooses from. */
export interface LookupOption {
  id: number;
  value: string;
  label: string;
}
