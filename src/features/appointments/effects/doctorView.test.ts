/*
 * Checks that the doctor's view never mixes the records of two patients and never shows an
 * incomplete set. The fake server derives its data from the number at the end of the address, so
 * each record tells whose it is. `opened` loads a first appointment, and the tests then open or
 * refresh another through the same store.
 */
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { doctorViewRefresh, patientDataForDoctor } from '../state/doctorView';

/** Appointment 1 belongs to patient 10, and each of that patient's lists holds one record with the id 10. */
function answer(url: string) {
  // For appointment 2 the view gives patient 20, and `/lab/patient/20` gives one record with the
  // id 20.
  const id = Number(url.split('/').at(-1));
  return json(
    url.includes('/appointment/patient/view/') ? { appointmentId: id, patientId: id * 10 } : [{ id }],
  );
}

async function opened(appointmentId: number) {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
  const store = createStore();
  async function send(action: typeof patientDataForDoctor.request, id: number) {
    store.dispatch(action({ appointmentId: id }));
    await settle();
  }
  await send(patientDataForDoctor.request, appointmentId);
  // `held` reads the store at the time of the call, so it gives the state after the latest `send`.
  return { send, held: () => store.getState().PatientDataForDoctorViewReducer };
}

test("a late answer or a refresh of another appointment never shows another patient's records", async () => {
  // The promise's executor runs at once and replaces this placeholder, so `arrive` releases the
  // answer by the time it is called.
  let arrive = () => {};
  const late = new Promise<void>((resolve) => (arrive = resolve));
  // Just the labs of patient 10 are held back, which leaves the first appointment half loaded
  // while the second opens.
  fakeServer((url) => (url.endsWith('/lab/patient/10') ? late.then(() => answer(url)) : answer(url)));
  const { send, held } = await opened(1);
  await send(patientDataForDoctor.request, 2);
  arrive();
  // Appointment 2 is on show, so this refresh of appointment 1 must leave the view as it is.
  await send(doctorViewRefresh.request, 1);
  expect(held().patientData).toMatchObject({ appointmentDetails: { appointmentId: 2 }, labs: [{ id: 20 }] });
});

// The first fault is a server error; the second arrives as a success, but with an object where a
// list belongs. Both must count as a failed read.
test.each([json({}, 500), json({})])(
  "if one list cannot be read, the doctor sees no records, not even the last patient's",
  async (fault) => {
    const requests = fakeServer((url) => (url.endsWith('/medication/patient/20') ? fault : answer(url)));
    const { send, held } = await opened(1);
    await send(patientDataForDoctor.request, 2);
    expect(requests.at(-1)?.url).toContain('/medication/patient/20');
    // The refresh after the failure must not fill the view either: error and null remain.
    await send(doctorViewRefresh.request, 2);
    expect(held()).toMatchObject({ error: true, isLoading: false, patientData: null });
  },
);
