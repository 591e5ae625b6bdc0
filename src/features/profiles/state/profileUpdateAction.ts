import type { LangKey } from '@/records';
import type { Profile, ProfileUpdateAction } from '../types';

/** The creator of one role's update. */
export const profileUpdateAction =
  <Own extends Profile>(type: string) =>
  (payload: Own, fromSocial = false, language?: LangKey): ProfileUpdateAction<Own> => ({
    type,
    payload,
    fromSocial,
    language,
  });
