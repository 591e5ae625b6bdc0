import type { DoctorProfile, LangKey, Profile, ProfileUser } from '@/records';

/** The edited fields, or the whole record. All else is sent back to the server as it came. */
export type ProfileChanges<Own extends Profile = Profile> = Own extends unknown
  ? Partial<Omit<Own, 'user'>> & {
      user?: Partial<Omit<ProfileUser, 'settings'> & { settings: Partial<ProfileUser['settings']> }>;
    }
  : never;

export type ProfileUpdateAction<Own extends Profile> = {
  type: string;
  payload: ProfileChanges<Own>;
  /** Completes a sign-up by a social account. The app has no profile yet, so `payload` is the whole one. */
  fromSocial: boolean;
  /** The language picked with this update. Without one the account takes the app's current language. */
  language?: LangKey;
  /** The stored biography on which the new one was typed: if it has changed since, the update is not sent. */
  typedOver?: Pick<Partial<DoctorProfile>, 'biography'>;
  /** The values to send for members that the newest record lacks. */
  blanks?: ProfileChanges;
};

/** Makes the action creator for the update of one role's profile. */
export const profileUpdateAction =
  <Own extends Profile>(type: string) =>
  (
    payload: ProfileChanges<Own>,
    fromSocial = false,
    language?: LangKey,
    more?: Pick<ProfileUpdateAction<Own>, 'typedOver' | 'blanks'>,
  ): ProfileUpdateAction<Own> => ({
    type,
    payload,
    fromSocial,
    language,
    ...more,
  });
