import { Translator } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { DoctorProfile, PatientProfile } from '@/records';
import * as actions from '@/store/actions';
import { createStore } from '@/store/createStore';
import type { RootState } from '@/store/rootReducer';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';

const profile = (firstName: string, langKey = 'en') =>
  ({ id: 1, firstName, unknown: 'kept', user: { id: 7, langKey } }) as unknown as PatientProfile &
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
    seen: ({ DoctorProfileReducer: held, UpdateDoctorPersonalProfileReducer: update }: RootState) => ({
      name: held.doctorProfile?.firstName,
      reading: held.isLoading,
      readFailed: held.error,
      saved: update.successUpdatingProfile,
      refused: update.doctorPersonalProfileUpdateErrorStatus,
    }),
  },
])("the $role's profile", ({ read, hold, update, seen }) => {
  function start() {
    const store = createStore();
    store.dispatch(hold(profile('Held')));
    return { ...slowServer(), dispatch: store.dispatch, now: () => seen(store.getState()) };
  }

  test.each([
    ['a refusal', { message: 'No' }, 500],
    ['an answer without the account', { id: 1, firstName: 'Other' }, 200],
    ['an empty answer', null, 200],
  ])('%s fails a read and an update, and leaves what is held', async (_, body, status) => {
    const { dispatch, answer, now } = start();
    dispatch(read());
    await answer(0, body, status);
    dispatch(update(profile('Edited')));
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

  test('an older update or read does not undo a newer update, and later reads still count', async () => {
    const { dispatch, answer, now } = start();
    for (const action of [read(), update(profile('Older')), update(profile('Newer'))]) {
      dispatch(action);
      await settle();
    }
    await answer(2, profile('Newer'));
    await answer(1, profile('Older', 'ar'));
    await answer(0, profile('Held'));
    expect(now()).toMatchObject({ name: 'Newer', reading: false });
    expect(Translator.locale).toBe('en');

    dispatch(read());
    await answer(3, profile('Newest'));
    expect(now().name).toBe('Newest');
  });

  test('answers that come after the sign-out change nothing', async () => {
    const { dispatch, answer, now } = start();
    dispatch(read());
    dispatch(update(profile('Edited')));
    await settle();
    dispatch(actions.logoutUserSuccess());
    await answer(0, profile('Late', 'ar'));
    await answer(1, profile('Late', 'ar'));
    expect(now()).toMatchObject({ name: undefined, saved: false });
    expect(Translator.locale).toBe('en');
  });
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
