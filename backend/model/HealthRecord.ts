import type { RecordKind, RecordRequests } from '@/records';
import type { InBothLanguages } from '../refusals';
import type { Patient } from './State';

export interface Choice {
  id: number;
  name: InBothLanguages;
}

export interface Attachment {
  /** The id of the file in `files` of the state. */
  uuid: string;
  fileName: string;
  /** Hides a new record's files until their upload is confirmed. An update's files show as soon as they arrive. */
  awaitsConfirmation: boolean;
}

export interface HealthRecord<Kind extends RecordKind = RecordKind> {
  id: number;
  kind: Kind;
  patient: Patient;
  /** The fields as the patient sent them. Of a choice from a list only the id is kept. */
  details: RecordRequests[Kind];
  attachments: Attachment[];
}
