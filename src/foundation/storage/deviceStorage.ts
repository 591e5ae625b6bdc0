import { storage } from '@/platform/storage';

/** Every key of `deviceStorage`, with the part of the app that uses it. Values are texts. */
export type StorageKey =
  // The session: the token's claims and the profile as JSON, and the registered push token.
  | 'accountInfo'
  | 'profile'
  | 'deviceToken'
  // After a sign-out: present until the push service has replaced the phone's push token.
  | 'pushesToEnd'
  // Accounts: "ar" or "en".
  | 'lang'
  // The clock: by how many milliseconds the phone's clock is off, if it is.
  | 'clockCorrection'
  // Start-up: present once the guided tour of the first launch has started.
  | 'isAppOpenFirstTime'
  // Links and booking: a promotion code as JSON, and when the app last left the foreground.
  | 'promo'
  | 'timeForPromo'
  // The app-rating prompt: a date as JSON.
  | 'date'
  // The video call that this phone has joined, as JSON.
  | 'joinedCall'
  // Instant rooms.
  | 'isSubbed'
  | 'isSubbedDate'
  | 'doctorSelected'
  | 'removeRoomTime'
  | 'encounterJoined'
  | 'InstantAppointmentAvailability'
  | 'channelAlreadyExist'
  | 'channelUserAppointment'
  // Guided tours: one flag for each that has been shown.
  | `${string}Overlay`;

export const deviceStorage = {
  get: (key: StorageKey) => storage.get(key),
  set: (key: StorageKey, value: string) => storage.set(key, value),
  remove: (key: StorageKey) => storage.remove(key),
};
