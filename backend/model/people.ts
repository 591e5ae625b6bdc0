import type { AccountId, LangKey, PatientId } from '@/records';
import { Refusal } from '../refusals';
import type { Account, Name, Patient, Person, State } from './State';
import { DAY } from './time';

export const everybody = (state: State): Person[] => [...state.patients, ...state.doctors];

export const personByPhone = (state: State, phoneNumber: string) =>
  everybody(state).find(({ account }) => account.phoneNumber === phoneNumber);

export const personByEmail = (state: State, email: string) =>
  everybody(state).find(({ account }) => account.email === email.toLowerCase());

export const PHONE_TAKEN = {
  en: 'This phone number belongs to another account.',
  ar: 'رقم الهاتف هذا مسجّل في حساب آخر.',
};

export function requireFreeNumber(state: State, phoneNumber: string, claimant: Person) {
  const owner = personByPhone(state, phoneNumber);
  if (owner && owner !== claimant) throw new Refusal('taken', PHONE_TAKEN);
}

export function fullName({ name }: Person, language: LangKey) {
  return `${name[language].firstName} ${name[language].lastName}`;
}

/** People type Arabic with or without the signs on an alef, and Latin in any case. */
export const searchable = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().trim();

/** Whether a search finds this person, by any part of the name in either language. */
export const answersTo = (person: Person, search = '') =>
  (['en', 'ar'] as const).some((language) =>
    searchable(fullName(person, language)).includes(searchable(search)),
  );

/** Nobody translates a name that was typed: readers of both languages see it as it is. */
export const asTyped = (name: Name) => ({ en: name, ar: name });

export const newAccount = (id: AccountId, given: Partial<Account>): Account => ({
  id,
  phoneNumber: null,
  email: null,
  passwordHash: null,
  sessionLife: 30 * DAY,
  langKey: 'en',
  settings: { emailNotifications: true, smsNotifications: true },
  country: 'LY',
  picture: null,
  announcedPicture: null,
  balance: 0,
  promoBalance: 0,
  walletLines: [],
  notifications: [],
  ...given,
});

export const newPatient = (
  id: PatientId,
  given: Pick<Patient, 'account' | 'name'> & Partial<Patient>,
): Patient => ({
  role: 'ROLE_PATIENT',
  id,
  gender: null,
  dateOfBirth: null,
  bloodGroup: null,
  height: null,
  weight: null,
  bloodDonor: false,
  ...given,
});
