import type { RecordKind, RecordRequests } from '@/records';
import type { InBothLanguages } from '../refusals';
import type { Patient } from './State';

export interface Choice {
  id: number;
  name: InBothLanguages;
}

export interface Attachment {
  /** Its id in `files`. */
  uuid: string;
  fileName: string;
  /** The files of an add show once their upload is confirmed, those of an update as soon as they have arrived. */
  awaitsConfirmation: boolean;
}

export interface HealthRecord<Kind extends RecordKind = RecordKind> {
  id: number;
  kind: Kind;
  patient: Patient;
  /** As the patient sent them, with the bare ids of what was chosen from a list. */
  details: RecordRequests[Kind];
  attachments: Attachment[];
}
