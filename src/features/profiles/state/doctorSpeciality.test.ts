import { baseUrl, messageOf } from '@/foundation/api';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { DoctorProfile } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import { doctorProfile } from './doctorProfile';
import {
  allSpecialities,
  deleteSpeciality,
  saveSecondarySpeciality,
  saveSpeciality,
  secondarySpecialities,
  specialitiesWithCount,
  updateSpeciality,
} from './doctorSpeciality';

const primary = (id: number, years = 2010) => ({ id, isPrimary: 1, specialityId: id + 100, years });
const holding = (...specialities: object[]) => ({ id: 21, user: {}, specialities }) as DoctorProfile;

function storeWith(profile = holding()) {
  const store = createStore();
  store.dispatch(doctorProfile.success(profile));
  return store;
}

beforeEach(() => sessionToken.set('token'));

test.each([
  [allSpecialities.request(), 'allSpecialities', '/speciality/getall'],
  [specialitiesWithCount.request(), 'allSpecialitiesWithCount', '/getDoctorCount'],
  [secondarySpecialities.request({ id: 2 }), 'secondarySpecialities', '/secondary/2'],
])('%j fills %s, which stays when a later answer is no list', async (action, list, path) => {
  const store = createStore();
  for (const body of [[{ id: 1 }], {}]) {
    fakeServer((url) => json(body, url.endsWith(path) ? 200 : 404));
    store.dispatch(action);
    await settle();
  }
  expect(store.getState().DoctorSpecialityReducer).toMatchObject({
    [list]: [{ id: 1 }],
    [`${list}Progress`]: { status: 'failed' },
  });
});

test.each([
  [saveSpeciality.request('[{"isPrimary":1}]'), 'POST add/ [{"isPrimary":1}]'],
  [saveSecondarySpeciality.request('[{"isPrimary":0}]'), 'POST add/ [{"isPrimary":0}]'],
  [updateSpeciality.request('[{"id":1,"specialityId":101}]'), 'PUT update/ [{"id":1,"specialityId":101}]'],
  [deleteSpeciality.request(42), 'DELETE delete/42'],
] as const)('%j is sent as %s and ends with the fresh profile', async (action, line) => {
  const profile = holding(primary(1));
  const requests = fakeServer((_, { method }) => (method === 'GET' ? json(profile) : new Response('')));
  const store = storeWith();
  const change = sent(store, action);
  await settle();

  const { method, url, body } = requests.find((request) => request.method !== 'GET')!;
  expect([method, url.replace(`${baseUrl}/api/doctor_speciality/doctor/`, ''), body].join(' ').trim()).toBe(
    line,
  );
  expect(change.ok).toBe(true);
  expect(store.getState().DoctorProfileReducer.doctorProfile).toEqual(profile);
});

test('a refused change is no success and leaves the profile alone', async () => {
  const requests = fakeServer(() => json({ error: 'last', message: 'One must remain.' }, 409));
  const store = storeWith();
  const change = sent(store, deleteSpeciality.request(42));
  await settle();
  expect(requests).toHaveLength(1);
  expect(change).toEqual({ ok: false, failure: 'One must remain.' });
});

test('two quick deletes leave one primary speciality, even if the profile cannot be read after the first', async () => {
  const reads = [json({}, 500), json(holding(primary(2)))];
  const requests = fakeServer((_, { method }) => (method === 'GET' ? reads.shift()! : new Response('')));
  const store = storeWith(holding(primary(1), primary(2)));
  const changes = [1, 2].map((id) => sent(store, deleteSpeciality.request(id)));
  await settle();
  expect(requests.map(({ method }) => method)).toEqual(['DELETE', 'GET', 'GET']);
  expect(store.getState().DoctorProfileReducer.doctorProfile).toEqual(holding(primary(2)));
  expect(changes).toMatchObject([
    { ok: true },
    { failure: { message: 'There must be at least one primary speciality' } },
  ]);
});

test('an add whose answer was lost is not sent again, and a year corrected since is saved', async () => {
  const add = (years: number) => saveSpeciality.request(JSON.stringify([{ specialityId: 101, years }]));
  const store = storeWith();
  fakeServer(() => Promise.reject(new Error('Offline')));
  store.dispatch(add(2010));
  await settle();

  const requests = fakeServer(() => json(holding(primary(1, 2010))));
  store.dispatch(add(2012));
  await settle();
  expect(requests.filter(({ body }) => body).map(({ method, body }) => [method, body])).toEqual([
    ['PUT', '[{"id":1,"specialityId":101,"years":2012}]'],
  ]);
});

describe('a write that has waited for another is checked against the profile as that one left it', () => {
  const child = { id: 9, isPrimary: 0, specialityId: 301, primarySpecialityId: 101, years: 2012 };
  const body = (years: number) => JSON.stringify([{ specialityId: 301, years }]);
  const add = saveSecondarySpeciality.request(body(2012));
  const tooEarly = 'Year should be greater then or equal to 2015';

  test.each([
    ['the speciality to add is there already', add, [primary(1), child], undefined],
    ['the primary of the one to add has a later year', add, [primary(1, 2015)], tooEarly],
    [
      'the primary of the one to add was deleted',
      add,
      [primary(2)],
      'Please add its primary speciality first',
    ],
    [
      'the primary of the one to update has a later year',
      updateSpeciality.request(body(2012)),
      [primary(1, 2015), { ...child, years: 2016 }],
      tooEarly,
    ],
    [
      'the speciality to update was deleted',
      updateSpeciality.request(body(2012)),
      [primary(1)],
      'This speciality has been deleted elsewhere in the meantime.',
    ],
  ])('%s', async (_, action, left, message) => {
    const requests = fakeServer(() => json(holding(...left)));
    const store = storeWith(holding(primary(1), primary(2)));
    store.dispatch(allSpecialities.success([{ id: 301, parentId: 101, name: '', icon: '' }]));
    store.dispatch(updateSpeciality.request(JSON.stringify([left[0]])));
    const change = sent(store, action);
    await settle();
    expect(requests.filter((request) => request.body)).toHaveLength(1);
    expect(messageOf(change.failure)).toBe(message);
  });
});
