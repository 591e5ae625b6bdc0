/*
 * Tests what a doctor writes about a visit: free texts, prescriptions and lab requisitions. Most
 * tests go through `visit`, which starts a server and lets Omar send and Amal read, so a change is
 * checked from the patient's side. The last test lists requests that must be refused, grouped by
 * status.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import type { AppointmentDTO, AppointmentPrescription, Lab } from '@/records';
import { byId } from '../seeds/byId';
import { HANA, OMAR } from '../seeds/doctorTable';
import { AMAL } from '../seeds/seedPatients';
import { testServer } from '../testing/testServer';

const ADD = 'POST /api/prescription/add';
const ORDER = 'POST /api/labRequisition/appointment/lab/';
const text = (path: string, id: number) => `PUT /api/appointment/doctor/${path}/${id}`;

/**
 * `changes` is spread last, so a test can replace a whole field, such as the note or the route,
 * and keep the rest valid.
 */
const prescription = (appointmentId: number, changes?: object) => ({
  appointmentDTO: { appointmentId },
  medicationBrandDTO: { id: 1 },
  medicationRouteDTO: { id: 2 },
  medicationFrequencyDTO: { id: 2 },
  medicationDurationDTO: { id: 11 },
  appointmentPrescriptionMeta: { otherMedicationName: 'Zinc 1.5 mg', otherRouteName: '' },
  medicationFrequencyUnitDTO: { id: 1 },
  medicationDurationUnitDTO: { id: 2 },
  note: '',
  ...changes,
});
const order = (appointmentId: number, labIds: number[], appointmentLabMetas: object[] = []) => ({
  appointmentId,
  labIds,
  appointmentLabMetas,
});

function visit(t: TestContext, id: number) {
  const server = testServer(t);
  const { notifications } = byId(server.state.patients, AMAL).account;
  // The seeded notifications are counted first, so `told` reports only those added during the
  // test. It relies on the server appending to this same array.
  const toldBefore = notifications.length;
  return {
    ...server,
    // Omar signs each request sent this way, so a test using it needs one of his appointments.
    send: <Answer>(request: string, body?: unknown) => server.answer<Answer>(request, { as: OMAR, body }),
    read: (as: number = AMAL) =>
      server.answer<AppointmentDTO>(`GET /api/appointment/patient/view/${id}`, { as }),
    told: () => notifications.slice(toldBefore).map(({ subType }) => subType),
  };
}

test("a doctor's texts about a visit are kept as sent, and only he can read his notes", async (t) => {
  const { send, read, told } = visit(t, 1004);
  // The texts arrive in different forms. Diagnosis and prescription are JSON strings and get
  // decoded, so '""' ends up empty. Instructions and notes are raw text, so the quotes around
  // "rest" stay.
  await send(text('updateDiagnosis', 1004), JSON.stringify('a\\b "c"'));
  await send(text('updatePrescription', 1004), '""');
  await send(text('updateInstructions', 1004), '"rest"');
  await send(text('updateNotes', 1004), '<p>mine</p>');
  const seen = await read();
  assert.deepEqual(
    [seen.diagnosis, seen.prescription, seen.followUpInstructions, seen.doctorNotes],
    ['a\\b "c"', '', '"rest"', null],
  );
  assert.equal((await read(OMAR)).doctorNotes, '<p>mine</p>');
  // Three texts notify the patient, but the private notes do not.
  assert.deepEqual(told(), ['diagnosis_updated', 'prescription_updated', 'follow_up_updated']);
});

test('a prescription is added, changed and deleted, and the others stay', async (t) => {
  const { send, read } = visit(t, 1001);
  const notes = async () => (await read()).appointmentPrescriptionDTO?.map(({ note }) => note);
  const added = await send<AppointmentPrescription>(ADD, prescription(1001));
  // Only the id of the duration was sent; the answer carries its names as well.
  assert.equal(added.medicationDurationDTO?.nameAr, '١٤');
  await send(`PUT /api/prescription/update/${added.id}`, prescription(1001, { note: 'At night' }));
  // The changed prescription keeps its place at the end. The undefined belongs to 10011, which has
  // no note and is deleted next.
  assert.deepEqual(await notes(), ['After meals.', undefined, 'At night']);
  await send('DELETE /api/prescription/delete/10011');
  assert.deepEqual(await notes(), ['After meals.', 'At night']);
});

test('a new lab requisition replaces the last, but keeps the diagnostics whose ids it repeats', async (t) => {
  const { send, read } = visit(t, 1001);
  // An entry is either a lab or a group holding labs of its own; both are flattened into names,
  // with one inner list for each requisition group.
  const names = async () =>
    (await read()).appointmentLabDTOs?.map(({ labs }) =>
      labs?.flatMap((entry) => entry.labs ?? [entry]).map(({ name }) => name),
    );
  const addLab = (name: string) => send<Lab>('POST /api/labRequisition/lab', { category: { id: 101 }, name });
  // Spaces around a name and its case do not matter: the second request returns the lab that the
  // first one made instead of adding another.
  const ferritin = await addLab(' Ferritin ');
  assert.deepEqual(await addLab('ferritin'), ferritin);

  // Repeating 900_001 keeps the ECG from the earlier requisition, and the MRI from the metas is
  // added behind it.
  await send(ORDER, order(1001, [900_001, ferritin.id, 1010], [{ type: 'MRI', bodyArea: '', notes: 'x' }]));
  assert.deepEqual(await names(), [
    ['ECG, Body Area: Chest, Notes: At rest', 'MRI, Body Area: , Notes: x'],
    ['Ferritin'],
    ['Chest'],
  ]);
  // An empty order still replaces the previous one and leaves a single group with nothing in it.
  await send(ORDER, order(1001, []));
  assert.deepEqual(await names(), [[]]);
});

test("a doctor cannot write about a colleague's or an unaccepted appointment, nor send nonsense", async (t) => {
  const { refusal } = testServer(t);
  const nameless = { appointmentPrescriptionMeta: { otherMedicationName: ' ', otherRouteName: '' } };
  // An appointment of another doctor counts as not found (404), one not yet accepted conflicts
  // (409), and unusable content is invalid (400). Naming her own appointment 1011 in the body does
  // not let Hana change prescription 10010.
  for (const [status, request, as, body] of [
    [404, text('updateNotes', 1001), HANA, 'x'],
    [404, ADD, HANA, prescription(1001)],
    [404, 'PUT /api/prescription/update/10010', HANA, prescription(1011)],
    [404, 'DELETE /api/prescription/delete/10010', HANA, undefined],
    [404, ORDER, HANA, order(1001, [])],
    [409, text('updateNotes', 1005), OMAR, 'x'],
    [409, ADD, OMAR, prescription(1013)],
    [400, text('updateDiagnosis', 1001), OMAR, 'no JSON'],
    [400, ADD, OMAR, prescription(1001, nameless)],
    [400, ADD, OMAR, prescription(1001, { medicationRouteDTO: { id: 99 } })],
    [400, ORDER, OMAR, order(1001, [900_011])],
  ] as const) {
    await refusal(status, request, { as, body });
  }
});
