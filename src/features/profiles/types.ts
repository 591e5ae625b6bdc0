import type { DoctorProfile, LangKey, PatientProfile } from '@/records';

export type Profile = PatientProfile | DoctorProfile;

export type ProfileUpdateAction<Own extends Profile> = {
  type: string;
  /** The whole record, with the edited fields replaced. */
  payload: Own;
  /** The update completes a sign-up through a social provider. */
  fromSocial: boolean;
  /** The language picked with this update. Without one the account takes the language in force. */
  language?: LangKey;
};
