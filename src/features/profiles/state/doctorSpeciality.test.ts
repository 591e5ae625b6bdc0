import { baseUrl } from '@/foundation/api';
import { sessionToken } from '@/foundation/storage/sessionToken';
import {
  deleteDoctorSpecialityAction,
  doctorSpecialitySucceessOrErrorToggleAction,
  fetchAllSpecialitiesAction,
  fetchAllSpecialitiesWithDoctorCount,
  fetchSecondarySpecialitiesAction,
  saveDoctorSpecialityAction,
  saveDoctorSpecialitySecondaryAction,
  updateDoctorSpecialityAction,
} from '@/store/actions';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';

beforeEach(() => sessionToken.set('token'));

test.each([
  [fetchAllSpecialitiesAction(), 'allSpecialities', '/speciality/getall', 'error'],
  [fetchAllSpecialitiesWithDoctorCount(), 'allSpecialitiesWithCount', '/getDoctorCount', 'error'],
  [
    fetchSecondarySpecialitiesAction({ id: 2 }),
    'secondarySpecialities',
    '/secondary/2',
    'doctorSecondarySpecialityError',
  ],
])('%j fills %s, which outlasts an answer that is no list', async (action, list, path, errorFlag) => {
  const store = createStore();
  for (const body of [[{ id: 1 }], {}]) {
    fakeServer((url) => json(body, url.endsWith(path) ? 200 : 404));
    store.dispatch(action);
    await settle();
  }
  expect(store.getState().DoctorSpecialityReducer).toMatchObject({
    [list]: [{ id: 1 }],
    [errorFlag]: true,
    isLoading: false,
  });
});

test.each([
  [saveDoctorSpecialityAction('[1]'), 'POST add/ [1]', 'isLoadingSaveDoctorSpeciality'],
  [saveDoctorSpecialitySecondaryAction('[0]'), 'POST add/ [0]', 'isLoadingSaveDoctorSpecialitySecondary'],
  [updateDoctorSpecialityAction('[2]'), 'PUT update/ [2]', 'isLoadingUpdateDoctorSpeciality'],
  [deleteDoctorSpecialityAction(42), 'DELETE delete/42', 'isLoadingDeleteDoctorSpeciality'],
] as const)('%j is sent as %s and ends with the fresh profile', async (action, sent, busyFlag) => {
  const profile = { id: 21, user: {} };
  const requests = fakeServer((_, { method }) => (method === 'GET' ? json(profile) : new Response('')));
  const store = createStore();
  store.dispatch(action);
  await settle();

  const [{ method, url, body } = {}] = requests;
  expect([method, url?.replace(`${baseUrl}/api/doctor_speciality/doctor/`, ''), body].join(' ').trim()).toBe(
    sent,
  );
  expect(store.getState().DoctorProfileReducer).toMatchObject({
    doctorProfile: profile,
    doctorProfileProfessionalSuccess: true,
  });
  expect(store.getState().DoctorSpecialityReducer[busyFlag]).toBe(true);
  store.dispatch(doctorSpecialitySucceessOrErrorToggleAction());
  expect(store.getState().DoctorSpecialityReducer[busyFlag]).toBe(false);
});

test('a refused change is no success and leaves the profile alone', async () => {
  const requests = fakeServer(() => json({ error: 'last', message: 'One must remain.' }, 409));
  const store = createStore();
  store.dispatch(deleteDoctorSpecialityAction(42));
  await settle();
  expect(requests).toHaveLength(1);
  expect(store.getState().DoctorSpecialityReducer).toMatchObject({
    error: true,
    doctorSpecialityError: 'One must remain.',
    isLoadingDeleteDoctorSpeciality: false,
  });
});
