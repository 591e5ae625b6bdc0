import type { LangKey, Profile } from '@/records';

export type ProfileUpdateAction<Own extends Profile> = {
  type: string;
  /** The whole record, with the edited fields replaced. */
  payload: Own;
  /** The update completes a sign-up through a social provider. */
  fromSocial: boolean;
  /** The language picked with this update. Without one the account takes the language in force. */
  language?: LangKey;
};

/** The creator of one role's update. */
export const profileUpdateAction =
  <Own extends Profile>(type: string) =>
  (payload: Own, fromSocial = false, language?: LangKey): ProfileUpdateAction<Own> => ({
    type,
    payload,
    fromSocial,
    language,
  });
