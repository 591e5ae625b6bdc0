/** An update holds the whole profile. Only the members read here can change, and one left out keeps its value. */
import { signedInDoctor, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { resource } from '../http/resource';
import { asTyped, requireFreeNumber } from '../model/people';
import type { Account, Doctor, Patient, Person, State } from '../model/State';
import { doctorProfileView, patientProfileView } from '../views/profiles';

export const profiles = resource({
  'GET /api/patient/profile': 'patient',
  'PUT /api/patient/update': 'patient',
  'GET /api/doctor/fullProfile': 'doctor',
  'PUT /api/doctor/update': 'doctor',
});

const bloodGroup = input.oneOf([
  'O-positive',
  'O-negative',
  'A-positive',
  'A-negative',
  'B-positive',
  'B-negative',
  'AB-positive',
  'AB-negative',
]);

/** An unchanged name keeps its Arabic spelling. */
function nameIn(body: Record<string, unknown>, { name }: Person) {
  // The comparison is with the English name, the one the profile shows. If either part differs,
  // both are made anew by `asTyped`, and the old Arabic spelling goes with them.
  const typed = { firstName: input.name(body.firstName), lastName: input.name(body.lastName) };
  return typed.firstName === name.en.firstName && typed.lastName === name.en.lastName ? name : asTyped(typed);
}

/**
 * Works out the changes to the account without making them, so a refusal here leaves the account
 * as it was.
 */
function accountChanges(state: State, body: Record<string, unknown>, person: Person): Partial<Account> {
  const { account } = person;
  const user = input.record(body.user);
  // Sent settings lie over the stored ones: sending only `smsNotifications` keeps the stored
  // `emailNotifications`.
  const settings = { ...account.settings, ...input.optional(user.settings, input.record) };
  // An account that has a phone number changes it by `changePhoneNumber`, with a proof.
  const phoneNumber = account.phoneNumber ?? input.optional(user.phoneNumber, input.phoneNumber);
  // The person is passed along so that his own number does not count as taken.
  if (phoneNumber) requireFreeNumber(state, phoneNumber, person);
  return {
    phoneNumber,
    langKey: input.optional(user.langKey, input.language) ?? account.langKey,
    settings: {
      emailNotifications: input.flag(settings.emailNotifications),
      smsNotifications: input.flag(settings.smsNotifications),
    },
  };
}

profiles.get('/api/patient/profile', (c) => c.json(patientProfileView(c, signedInPatient(c))));

profiles.get('/api/doctor/fullProfile', (c) => c.json(doctorProfileView(c, signedInDoctor(c))));

profiles.put('/api/patient/update', async (c) => {
  const patient = signedInPatient(c);
  const sent = await input.jsonBody(c);
  // The current profile fills in whatever was not sent. The merge is shallow, so a sent `user`
  // replaces the whole `user` of the view, and `accountChanges` falls back on the account for what
  // is missing inside it.
  const body = { ...patientProfileView(c, patient), ...sent };
  // Each field is parsed before the first assignment. One bad value therefore refuses the update
  // while the patient is still untouched.
  const changes: Partial<Patient> = {
    name: nameIn(body, patient),
    dateOfBirth: input.optional(body.dateOfBirth, input.birthDate),
    gender: input.optional(body.gender, input.gender),
    bloodGroup: input.optional(body.bloodGroup, bloodGroup),
    height: input.optional(body.height, input.number),
    weight: input.optional(body.weight, input.number),
  };
  // `accountChanges` is the last step that can refuse, for instance because of a taken phone
  // number. It runs before either object is written, so account and patient change together or not
  // at all.
  Object.assign(patient.account, accountChanges(c.var.state, body, patient));
  Object.assign(patient, changes);
  return c.json(patientProfileView(c, patient));
});

profiles.put('/api/doctor/update', async (c) => {
  const doctor = signedInDoctor(c);
  const sent = await input.jsonBody(c);
  const body = { ...doctorProfileView(c, doctor), ...sent };
  // A biography that is absent counts as empty text, so that it can be compared with the stored
  // one below.
  const biography = input.optional(body.biography, input.text) ?? '';
  // Unlike a patient, a doctor must have a date of birth and a gender. An unchanged biography
  // keeps its Arabic text; a changed one is stored as typed for both languages. The commission
  // rate is in the body too, but it is not read.
  const changes: Partial<Doctor> = {
    name: nameIn(body, doctor),
    dateOfBirth: input.birthDate(body.dateOfBirth),
    gender: input.gender(body.gender),
    biography: biography === doctor.biography.en ? doctor.biography : { en: biography, ar: biography },
    medicalLicenseNumber: input.optional(body.medicalLicenseNumber, input.text),
  };
  Object.assign(doctor.account, accountChanges(c.var.state, body, doctor));
  Object.assign(doctor, changes);
  return c.json(doctorProfileView(c, doctor));
});
