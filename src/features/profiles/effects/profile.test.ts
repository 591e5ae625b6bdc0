import { bloodDonor } from '@/features/healthRecords/state/bloodDonor';
import { Translator } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { DoctorProfile, PatientProfile } from '@/records';
import * as actions from '@/store/actions';
import { createStore } from '@/store/createStore';
import type { RootState } from '@/store/rootReducer';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';

const profile = (firstName: string, langKey = 'en', imageUrl = 'old.jpg') =>
  ({ id: 1, firstName, unknown: 'kept', user: { id: 7, langKey, imageUrl } }) as unknown as PatientProfile &
    DoctorProfile;

/** A server that answers each request when the test says so. */
function slowServer() {
  const waiting: ((answer: Response) => void)[] = [];
  const requests = fakeServer(() => new Promise((resolve) => waiting.push(resolve)));
  async function answer(request: number, body: unknown, status?: number) {
    await settle();
    waiting[request]?.(json(body, status));
    await settle();
  }
  return { requests, answer };
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
});

describe.each([
  {
    role: 'patient',
    read: actions.fetchPatientProfileAction,
    hold: actions.fetchPatientProfileSuccessAction,
    update: actions.patientProfileUpdateAction,
    upload: actions.uploadPatientProfileImage,
    remove: actions.patientProfileImageRemoveAction,
    pictures: (state: RootState) => ({
      uploaded: state.UploadPatientImageReducer.success,
      removed: state.PatientProfileImageRemoveReducer.success,
      imageUrl: state.PatientProfileReducer.patientProfile?.user.imageUrl,
    }),
    seen: ({ PatientProfileReducer: held, UpdatePatientProfileReducer: update }: RootState) => ({
      name: held.patientProfile?.firstName,
      reading: held.isLoading,
      readFailed: held.error,
      saved: update.success,
      refused: update.error,
    }),
  },
  {
    role: 'doctor',
    read: actions.fetchDoctorProfileAction,
    hold: actions.fetchDoctorProfileSuccessAction,
    update: actions.doctorPersonalProfileUpdateAction,
    upload: actions.uploadDoctorPersonalProfileImage,
    remove: actions.doctorPersonalProfileImageRemoveAction,
    pictures: (state: RootState) => ({
      uploaded: state.UploadDoctorPersonalProfileImageReducer.success,
      removed: state.DoctorPersonalProfileImageRemoveReducer.success,
      imageUrl: state.DoctorProfileReducer.doctorProfile?.user.imageUrl,
    }),
    seen: ({ DoctorProfileReducer: held, UpdateDoctorPersonalProfileReducer: update }: RootState) => ({
      name: held.doctorProfile?.firstName,
      reading: held.isLoading,
      readFailed: held.error,
      saved: update.successUpdatingProfile,
      refused: update.doctorPersonalProfileUpdateErrorStatus,
    }),
  },
])("the $role's profile", ({ read, hold, update, upload, remove, seen, pictures }) => {
  function start() {
    const store = createStore();
    store.dispatch(hold(profile('Held')));
    return {
      ...slowServer(),
      dispatch: store.dispatch,
      now: () => seen(store.getState()),
      picture: () => pictures(store.getState()),
    };
  }

  test.each([
    ['a refusal', { message: 'No' }, 500],
    ['an answer without the account', { id: 1, firstName: 'Other' }, 200],
    ['an empty answer', null, 200],
  ])('%s fails a read and an update, and leaves what is held', async (_, body, status) => {
    const { dispatch, answer, now } = start();
    dispatch(update(profile('Edited')));
    await answer(0, body, status);
    dispatch(read());
    await answer(1, body, status);
    expect(now()).toEqual({ name: 'Held', reading: false, readFailed: true, saved: false, refused: true });
  });

  test('an update goes out whole in the language in force, and the answer is what is held', async () => {
    const { dispatch, requests, answer, now } = start();
    dispatch(update(profile('Edited', 'ar')));
    await answer(0, profile('Answered'));
    expect(JSON.parse(String(requests[0]?.body))).toEqual(profile('Edited', 'en'));
    expect(now()).toMatchObject({ name: 'Answered', saved: true });
    expect(await deviceStorage.get('lang')).toBe('en');
  });

  test('a language that the app does not speak is ignored', async () => {
    const { dispatch, answer, now } = start();
    dispatch(update(profile('Edited')));
    await answer(0, profile('Edited', 'fr'));
    expect([now().saved, Translator.locale, await deviceStorage.get('lang')]).toEqual([true, 'en', null]);
  });

  test('updates go one at a time, each over the answer to the last', async () => {
    const { dispatch, requests, answer, now } = start();
    dispatch(update({ firstName: 'First' }));
    dispatch(update({ lastName: 'Second' }));
    await settle();
    expect(requests).toHaveLength(1);
    await answer(0, profile('Answered'));
    expect(requests.map(({ body }) => JSON.parse(String(body)))).toEqual([
      profile('First'),
      { ...profile('Answered'), lastName: 'Second' },
    ]);
    await answer(1, profile('Last'));
    expect(now().name).toBe('Last');
  });

  test('an older read does not undo an update, and later reads still count', async () => {
    const { dispatch, answer, now } = start();
    for (const action of [update({ firstName: 'Newer' }), read()]) {
      dispatch(action);
      await settle();
    }
    await answer(0, profile('Newer'));
    await answer(1, profile('Held'));
    expect(now()).toMatchObject({ name: 'Newer', reading: false });

    dispatch(read());
    await answer(2, profile('Newest'));
    expect(now().name).toBe('Newest');
  });

  test.each([
    ['no address', [{}]],
    ['no confirmation', [{ presignedUrl: 'https://storage.example/1' }, '', false]],
  ])('an upload with %s is no success', async (_, answers) => {
    const { dispatch, requests, answer, picture } = start();
    dispatch(upload({ imageBlob: new Blob(['pixels']), entityId: 1 }));
    for (const [place, body] of answers.entries()) await answer(place, body);
    expect(requests).toHaveLength(answers.length);
    expect(picture()).toMatchObject({ uploaded: false, imageUrl: 'old.jpg' });
  });

  test('a removal stands when the profile cannot be read, and the next update waits for the newest', async () => {
    const { dispatch, requests, answer, picture } = start();
    dispatch(remove());
    dispatch(update({ firstName: 'Edited' }));
    await answer(0, {});
    await answer(1, {}, 500);
    expect(picture()).toMatchObject({ removed: true, imageUrl: null });

    await answer(2, profile('Held', 'en', 'from-elsewhere.jpg'));
    expect(JSON.parse(String(requests[3]?.body))).toEqual(profile('Edited', 'en', 'from-elsewhere.jpg'));
  });

  test("writes that hang or wait at the sign-out are neither sent nor in the next user's way", async () => {
    const { dispatch, requests, answer } = start();
    dispatch(upload({ imageBlob: new Blob(['pixels']), entityId: 1 }));
    dispatch(update({ firstName: 'Waiting' }));
    await settle();
    dispatch(actions.logoutUserSuccess());
    dispatch(hold(profile('Next')));
    dispatch(update({ lastName: 'User' }));
    await answer(0, {});
    await answer(1, profile('Next'));
    expect(
      requests.filter(({ url }) => url.includes('update')).map(({ body }) => JSON.parse(String(body))),
    ).toEqual([{ ...profile('Next'), lastName: 'User' }]);
  });

  test('answers that come after the sign-out change nothing', async () => {
    const { dispatch, answer, now } = start();
    dispatch(update(profile('Edited')));
    dispatch(read());
    await settle();
    dispatch(actions.logoutUserSuccess());
    await answer(0, profile('Late', 'ar'));
    await answer(1, profile('Late', 'ar'));
    expect(now()).toMatchObject({ name: undefined, saved: false });
    expect(Translator.locale).toBe('en');
  });
});

test('an update waits for the donor switch, and does not write the old status back', async () => {
  const store = createStore();
  const requests = fakeServer(() => json({ ...profile('Held'), bloodDonor: true }));
  store.dispatch(actions.fetchPatientProfileSuccessAction({ ...profile('Held'), bloodDonor: false }));
  store.dispatch(bloodDonor.request(true));
  store.dispatch(actions.patientProfileUpdateAction({ firstName: 'Edited' }));
  await settle();
  expect(JSON.parse(String(requests.find(({ body }) => body)?.body))).toMatchObject({
    firstName: 'Edited',
    bloodDonor: true,
  });
});

test("a certificate's update sends the address that the update before it left", async () => {
  const store = createStore();
  const entity = { id: 5, doctorId: 1, title: 'Diploma', year: 2019, uploadLocation: 'old.jpg' };
  const requests = fakeServer(() =>
    json({ ...profile('Held'), certifications: [{ ...entity, uploadLocation: 'new.jpg' }] }),
  );
  store.dispatch(actions.fetchDoctorProfileSuccessAction({ ...profile('Held'), certifications: [entity] }));
  store.dispatch(actions.updateDoctorCertificateAction({ entity, file: null }));
  store.dispatch(actions.updateDoctorCertificateAction({ entity, file: null }));
  await settle();
  expect(requests.flatMap(({ body }) => (body ? JSON.parse(String(body)).uploadLocation : []))).toEqual([
    'old.jpg',
    'new.jpg',
  ]);
});

test("a patient's social sign-up has its own outcome, and signs in only when it was saved", async () => {
  const store = createStore();
  const { answer } = slowServer();

  store.dispatch(actions.patientProfileUpdateAction(profile('New'), true));
  await answer(0, { message: 'Taken' }, 409);
  expect(store.getState()).toMatchObject({
    UpdatePatientProfileReducer: { socialRegError: 'Taken', error: false, isLoading: false },
    LoginReducer: { isLoggedIn: false },
  });

  store.dispatch(actions.patientProfileUpdateAction(profile('New'), true));
  await answer(1, profile('New'));
  expect(store.getState()).toMatchObject({
    UpdatePatientProfileReducer: { socialRegSuccess: true, socialRegError: null, success: false },
    PatientProfileReducer: { patientProfile: null },
    LoginReducer: { isLoggedIn: true, userRole: 'ROLE_PATIENT' },
  });
});
