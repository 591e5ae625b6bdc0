/*
 * Serves the tree of specialities, either as one flat list or one level at a time with doctor
 * counts. The counted answers share a helper that picks the children of a given parent.
 */
import type { Speciality, SpecialityId, SpecialityWithDoctorCount } from '@/records';
import * as input from '../http/input';
import { resource, type Call } from '../http/resource';
import { onlineDoctors } from '../model/doctors';
import { found } from '../refusals';
import { addressOf } from '../views/addresses';
import { countedSpecialityView } from '../views/countedSpecialityView';

export const specialities = resource({
  'GET /api/speciality/getall': 'anybody',
  'GET /api/doctor_speciality/getDoctorCount': 'anybody',
  'GET /api/doctor_speciality/getDoctorCount/secondary/:id': 'anybody',
});

/**
 * A null parent selects the top level. The online doctors are gathered once and passed to each
 * view.
 */
function countedChildrenOf(c: Call, parentId: SpecialityId | null): SpecialityWithDoctorCount[] {
  const { state } = c.var;
  const doctors = onlineDoctors(state);
  return state.specialities
    .filter((speciality) => speciality.parentId === parentId)
    .map((speciality) => countedSpecialityView(c, speciality, doctors));
}

// Parents and children come in one list, linked by parentId, with names in the request's language.
specialities.get('/api/speciality/getall', (c) =>
  c.json<Speciality[]>(
    c.var.state.specialities.map(({ id, name, parentId, iconPath }) => ({
      id,
      name: name[c.var.language],
      parentId,
      icon: addressOf(c, iconPath),
    })),
  ),
);

specialities.get('/api/doctor_speciality/getDoctorCount', (c) => c.json(countedChildrenOf(c, null)));

specialities.get('/api/doctor_speciality/getDoctorCount/secondary/:id', (c) => {
  const wanted = input.wholeNumber(c.req.param('id'));
  // An unknown id is refused by found, while a known speciality without children gives an empty
  // list.
  return c.json(countedChildrenOf(c, found(c.var.state.specialities.find(({ id }) => id === wanted)).id));
});
