import { latinDigits } from '@/foundation/format/latinDigits';
import { nameError } from '@/foundation/forms/nameError';
import type { FormErrors, TypingChecks } from '@/foundation/forms/useForm';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { DoctorProfile, PatientProfile, Profile } from '@/records';
import type { ProfileChanges } from '../state/profileUpdateAction';

/** The fields of both roles, in the order of the page. */
export const personalFields = [
  'firstName',
  'lastName',
  'medicalLicenseNumber',
  'biography',
  'bloodGroup',
  'gender',
  'dateOfBirth',
  'weight',
  'height',
] as const;

export type PersonalField = (typeof personalFields)[number];

/** The fields for whole sentences. What was typed there outlives the page, and a change of the record. */
export const SENTENCES: PersonalField[] = ['biography'];

/** What was typed or picked and is not saved yet. Every other field shows the record. */
export type PersonalEdits = Partial<Record<PersonalField, string>>;

/** A weight or height of 0 shows as empty, since it was never given. */
export const shownValue = (profile: Profile, edits: PersonalEdits, name: PersonalField) =>
  edits[name] ?? String((profile as PatientProfile & DoctorProfile)[name] || '');

/** The number in a text with Latin or Arabic digits. Gives NaN for all but a plain decimal number. */
function measureIn(text: string) {
  const latin = latinDigits(text).trim().replace(/[,٫]/, '.');
  return /^\d+(\.\d*)?$/.test(latin) ? Number(latin) : NaN;
}

const required = (edit?: string) => (edit?.trim() === '' ? t('OnboardingWizard:required') : '');

const within = (least: number, most: number, message: TranslationKey) => (edit?: string) =>
  edit === undefined || (measureIn(edit) >= least && measureIn(edit) <= most) ? '' : t(message);

/** Only an edit is checked: what a record never had may stay empty. */
export const typingChecks: TypingChecks<PersonalEdits> = {
  firstName: required,
  lastName: required,
  medicalLicenseNumber: required,
  biography: required,
  weight: within(30, 180, 'settingsScreen:weightLimit'),
  height: within(100, 250, 'settingsScreen:heightLimit'),
};

/** The record may lack a value. But the user must replace an empty text, since we cannot send that back. */
const pickError = (profile: Profile, edits: PersonalEdits, name: 'bloodGroup' | 'gender' | 'dateOfBirth') =>
  required(edits[name] ?? (profile as PatientProfile)[name] ?? undefined);

export const personalErrors = (profile: Profile, edits: PersonalEdits): FormErrors<PersonalEdits> => ({
  ...Object.fromEntries(personalFields.map((name) => [name, typingChecks[name]?.(edits[name])])),
  firstName: nameError(shownValue(profile, edits, 'firstName')),
  lastName: nameError(shownValue(profile, edits, 'lastName')),
  bloodGroup: pickError(profile, edits, 'bloodGroup'),
  gender: pickError(profile, edits, 'gender'),
  dateOfBirth: pickError(profile, edits, 'dateOfBirth'),
});

const savedAs = (name: PersonalField, edit: string) =>
  name === 'weight' || name === 'height' ? measureIn(edit) : edit.trim();

/**
 * The fields that were changed elsewhere since the form saw them, but for sentences: there the user sees both texts.
 */
export const correctedSince = (seen: Record<PersonalField, string>, stored: Record<PersonalField, string>) =>
  personalFields.filter(
    (name) => !SENTENCES.includes(name) && !Object.is(savedAs(name, seen[name]), savedAs(name, stored[name])),
  );

export const personalChanges = (edits: PersonalEdits): ProfileChanges =>
  Object.fromEntries(
    personalFields.flatMap((name) => {
      const edit = edits[name];
      if (edit === undefined) return [];
      return [[name, savedAs(name, edit)]];
    }),
  );
