import type { Action } from 'redux';
import { logoutUserSuccess } from '@/features/accounts/state/sessionActions';
import { bloodDonor } from '@/features/healthRecords/state/bloodDonor';
import { Translator } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { DoctorProfile, PatientProfile } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import { updateCertificate } from '../state/doctorCertificate';
import { doctorPersonalProfileUpdateAction } from '../state/doctorPersonalProfileUpdate';
import { doctorProfile } from '../state/doctorProfile';
import { doctor, patient } from '../state/ownProfile';
import { patientProfile } from '../state/patientProfile';
import { patientProfileUpdateAction } from '../state/patientProfileUpdate';
import {
  doctorImageRemove,
  doctorImageUpload,
  patientImageRemove,
  patientImageUpload,
} from '../state/profileImage';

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
    read: patientProfile.request,
    hold: patientProfile.success,
    update: patientProfileUpdateAction,
    upload: patientImageUpload.request,
    remove: patientImageRemove.request,
    heldIn: patient.heldIn,
  },
  {
    role: 'doctor',
    read: doctorProfile.request,
    hold: doctorProfile.success,
    update: doctorPersonalProfileUpdateAction,
    upload: doctorImageUpload.request,
    remove: doctorImageRemove.request,
    heldIn: doctor.heldIn,
  },
])("the $role's profile", ({ read, hold, update, upload, remove, heldIn }) => {
  function start() {
    const store = createStore();
    store.dispatch(hold(profile('Held')));
    return {
      ...slowServer(),
      dispatch: (action: Action) => sent(store, action),
      /** The name and the picture that are held, and the state of the last read. */
      now: () => {
        const { data, loading, failed } = heldIn(store.getState());
        return { name: data?.firstName, imageUrl: data?.user.imageUrl, loading, failed };
      },
    };
  }

  test.each([
    ['a refusal', { message: 'No' }, 500],
    ['an answer without the account', { id: 1, firstName: 'Other' }, 200],
    ['an empty answer', null, 200],
  ])('%s fails a read and an update, and the held profile stays', async (_, body, status) => {
    const { dispatch, answer, now } = start();
    const saving = dispatch(update(profile('Edited')));
    await answer(0, profile('Held'));
    await answer(1, body, status);
    // The update may have been saved all the same, so the app reads the profile back.
    await answer(2, body, status);
    dispatch(read());
    await answer(3, body, status);
    expect(saving.ok).toBe(false);
    expect(now()).toMatchObject({ name: 'Held', loading: false, failed: true });
  });

  test('an update sends the whole record with the language in force, and keeps the answer', async () => {
    const { dispatch, requests, answer, now } = start();
    const saving = dispatch(update(profile('Edited', 'ar')));
    await answer(0, profile('Held'));
    await answer(1, profile('Answered'));
    expect(JSON.parse(String(requests[1]?.body))).toEqual(profile('Edited', 'en'));
    expect([now().name, saving.ok]).toEqual(['Answered', true]);
    expect(await deviceStorage.get('lang')).toBe('en');
  });

  test('a language that the app does not have is ignored', async () => {
    const { dispatch, answer } = start();
    const saving = dispatch(update(profile('Edited')));
    await answer(0, profile('Held'));
    await answer(1, profile('Edited', 'fr'));
    expect([saving.ok, Translator.locale, await deviceStorage.get('lang')]).toEqual([true, 'en', null]);
  });

  test('updates are sent one at a time, each laid over what the server holds by then', async () => {
    const { dispatch, requests, answer, now } = start();
    dispatch(update({ firstName: 'First' }));
    dispatch(update({ lastName: 'Second' }));
    await settle();
    expect(requests).toHaveLength(1);
    await answer(0, profile('Held'));
    await answer(1, profile('First'));
    await answer(2, profile('Elsewhere'));
    expect(requests.flatMap(({ body }) => (body ? [JSON.parse(String(body))] : []))).toEqual([
      profile('First'),
      { ...profile('Elsewhere'), lastName: 'Second' },
    ]);
    await answer(3, profile('Last'));
    expect(now().name).toBe('Last');
  });

  test('an older read does not undo an update, and later reads still count', async () => {
    const { dispatch, answer, now } = start();
    for (const action of [update({ firstName: 'Newer' }), read()]) {
      dispatch(action);
      await settle();
    }
    await answer(0, profile('Held'));
    await answer(2, profile('Newer'));
    await answer(1, profile('Held'));
    expect(now()).toMatchObject({ name: 'Newer', loading: false });

    dispatch(read());
    await answer(3, profile('Newest'));
    expect(now().name).toBe('Newest');
  });

  test.each([
    ['no address', [{}]],
    ['no confirmation', [{ presignedUrl: 'https://storage.example/1' }, '', false]],
  ])('an upload with %s is no success', async (_, answers) => {
    const { dispatch, requests, answer, now } = start();
    const uploading = dispatch(upload({ imageBlob: new Blob(['pixels']), entityId: 1 }));
    for (const [place, body] of answers.entries()) await answer(place, body);
    expect(requests).toHaveLength(answers.length);
    expect([uploading.ok, now().imageUrl]).toEqual([false, 'old.jpg']);
  });

  test('a picture stays removed if the profile cannot be read, and the next update reads the newest profile first', async () => {
    const { dispatch, requests, answer, now } = start();
    const removal = dispatch(remove());
    dispatch(update({ firstName: 'Edited' }));
    await answer(0, 'Done');
    await answer(1, {}, 500);
    expect([removal.ok, now().imageUrl]).toEqual([true, null]);

    await answer(2, profile('Held', 'en', 'from-elsewhere.jpg'));
    expect(JSON.parse(String(requests[3]?.body))).toEqual(profile('Edited', 'en', 'from-elsewhere.jpg'));
  });

  test('a write that waits at the sign-out is never sent, and one that hangs does not delay those of the next user', async () => {
    const { dispatch, requests, answer } = start();
    dispatch(upload({ imageBlob: new Blob(['pixels']), entityId: 1 }));
    dispatch(update({ firstName: 'Waiting' }));
    await settle();
    dispatch(logoutUserSuccess());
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
    const saving = dispatch(update(profile('Edited')));
    dispatch(read());
    await settle();
    dispatch(logoutUserSuccess());
    await answer(0, profile('Late', 'ar'));
    await answer(1, profile('Late', 'ar'));
    expect([now().name, saving.ok]).toEqual([undefined, undefined]);
    expect(Translator.locale).toBe('en');
  });
});

test("an update waits until the blood donor's status is saved, and does not restore the old one", async () => {
  const store = createStore();
  const requests = fakeServer(() => json({ ...profile('Held'), bloodDonor: true }));
  store.dispatch(patientProfile.success({ ...profile('Held'), bloodDonor: false }));
  store.dispatch(bloodDonor.request(true));
  store.dispatch(patientProfileUpdateAction({ firstName: 'Edited' }));
  await settle();
  expect(JSON.parse(String(requests.find(({ body }) => body)?.body))).toMatchObject({
    firstName: 'Edited',
    bloodDonor: true,
  });
});

test('an edited certificate is sent as the server holds it, with the edited fields laid over it', async () => {
  const store = createStore();
  const opened = { id: 5, doctorId: 1, title: 'Diploma', year: 2019, uploadLocation: 'old.jpg' };
  const now = { ...opened, title: 'Corrected elsewhere', uploadLocation: 'new.jpg' };
  const requests = fakeServer((_, { method }) =>
    json(method === 'GET' ? { ...profile('Held'), certifications: [now] } : now),
  );
  store.dispatch(updateCertificate.request({ entity: { ...opened, year: 2018 }, opened, file: null }));
  await settle();
  expect(requests.flatMap(({ body }) => (body ? [JSON.parse(String(body))] : []))).toEqual([
    { ...now, year: 2018 },
  ]);
});

test('a patient who signs up through a social provider is signed in only once his profile is saved', async () => {
  const store = createStore();
  const { answer } = slowServer();

  const refused = sent(store, patientProfileUpdateAction(profile('New'), true));
  await answer(0, { message: 'Taken' }, 409);
  expect(refused.failure).toBe('Taken');
  expect(store.getState().LoginReducer.isLoggedIn).toBe(false);

  store.dispatch(patientProfileUpdateAction(profile('New'), true));
  await answer(1, profile('New'));
  expect(store.getState()).toMatchObject({
    PatientProfileReducer: { patientProfile: null },
    LoginReducer: { isLoggedIn: true, userRole: 'ROLE_PATIENT' },
  });
});
