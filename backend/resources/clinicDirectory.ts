/*
 * Answers public searches for clinics, their cities, their specialities and the doctors who work
 * at them. The doctor listing and the speciality counts both start from `doctorsAt`, so they agree
 * on who belongs to a clinic. Lists are filtered first, then sorted where order matters, and
 * turned into views page by page.
 */
import type { SpecialityWithDoctorCount } from '@/records';
import { doctorFilterOf } from '../http/doctorFilterOf';
import * as input from '../http/input';
import { pageOf } from '../http/pageOf';
import { resource } from '../http/resource';
import { doctorsAt } from '../model/memberships';
import { searchable } from '../model/people';
import { nearestFirst } from '../model/slots';
import type { Clinic } from '../model/State';
import type { InBothLanguages } from '../refusals';
import { clinicView } from '../views/clinicView';
import { countedSpecialityView } from '../views/countedSpecialityView';
import { doctorView } from '../views/doctorView';

export const clinicDirectory = resource({
  'GET /api/clinic/all/paginated': 'anybody',
  'GET /api/clinic/location': 'anybody',
  'GET /api/doctor_speciality/clinic/getDoctorCount': 'anybody',
  'GET /api/clinic/doctors/all/paginated': 'anybody',
});

/**
 * A missing part becomes an empty string, which every text contains, so an absent name filter lets
 * every clinic through.
 */
const holds = (text: InBothLanguages, part = '') =>
  Object.values(text).some((each) => searchable(each).includes(searchable(part)));

/**
 * The city has to equal its name in one of the languages exactly; an absent or empty one matches
 * everywhere.
 */
const liesIn = (clinic: Clinic, city?: string) => !city || Object.values(clinic.city).includes(city);

clinicDirectory.get('/api/clinic/all/paginated', (c) => {
  const { clinicName, city } = c.req.query();
  const matching = c.var.state.clinics.filter(
    (clinic) => holds(clinic.name, clinicName) && liesIn(clinic, city),
  );
  return c.json(pageOf(c, matching, (clinic) => clinicView(c, clinic)));
});

// Several clinics can share a city, so the set lists it once. The names come in the caller's
// language and can be sent back as a city filter unchanged.
clinicDirectory.get('/api/clinic/location', (c) =>
  c.json<string[]>([...new Set(c.var.state.clinics.map(({ city }) => city[c.var.language]))]),
);

clinicDirectory.get('/api/doctor_speciality/clinic/getDoctorCount', (c) => {
  const { state } = c.var;
  // Fetched once and shared by all the counts. Only specialities without a parent are listed, and
  // those without a doctor are left out.
  const doctors = doctorsAt(state);
  return c.json<SpecialityWithDoctorCount[]>(
    state.specialities
      .filter(({ parentId }) => parentId === null)
      .map((speciality) => countedSpecialityView(c, speciality, doctors))
      .filter(({ numOfDoctors }) => numOfDoctors > 0),
  );
});

clinicDirectory.get('/api/clinic/doctors/all/paginated', (c) => {
  const { state } = c.var;
  const query = c.req.query();
  const clinicId = input.optional(query.clinicId, input.wholeNumber);
  // Without a clinicId, `clinicId ?? clinic.id` compares the clinic's id with itself and accepts
  // every clinic; with clinicId 3 only clinic 3 passes.
  const isWanted = (clinic: Clinic) =>
    (clinicId ?? clinic.id) === clinic.id && liesIn(clinic, query.clinicLocation);

  const matching = doctorsAt(state, isWanted).filter(doctorFilterOf(query, query.doctorName));
  // The same test picks the doctors and the slots they are ranked by, so a free slot online or at
  // another clinic does not move a doctor up.
  const sorted = nearestFirst(state, matching, ({ clinic }) => !!clinic && isWanted(clinic));
  // Without a clinicId no clinic is found, and `clinic` stays undefined for each doctor.
  const named = state.clinics.find(({ id }) => id === clinicId);
  const clinic = named && clinicView(c, named);
  return c.json(pageOf(c, sorted, (doctor) => ({ ...doctorView(c, doctor), clinic })));
});
