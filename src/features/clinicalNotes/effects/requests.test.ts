import type { Action } from 'redux';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { t } from '@/foundation/i18n';
import { changedMeanwhile, type Outcome } from '@/foundation/request';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { AppointmentPrescription, AppointmentPrescriptionRequest } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { labCatalogue } from '../state/labs';
import { durations, frequencies } from '../state/lookups';
import { addPrescription, updatePrescription } from '../state/prescriptions';
import { requestOf, valuesOf } from '../state/prescriptionValues';
import { textUpdates } from '../state/textRecords';

let store: ReturnType<typeof createStore>;
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
  store = createStore();
});

const run = (action: Action) =>
  new Promise<Outcome<unknown>>((onEnd) => store.dispatch({ ...action, meta: { onEnd } }));

test.each([
  ['Diagnosis', textUpdates.diagnosis.request, '"a\\\\b\\n"'],
  ['Prescription', textUpdates.prescription.request, '"a\\\\b\\n"'],
  ['Notes', textUpdates.doctorNotes.request, 'a\\b\n'],
  ['Instructions', textUpdates.followUpInstructions.request, 'a\\b\n'],
] as const)('saving the text "%s" uses its own address, format and flags', async (name, update, body) => {
  const requests = fakeServer(() => new Response('Saved'));
  await run(update({ appointmentId: 7, updatedData: 'a\\b\n' }));
  expect(requests[0]).toMatchObject({
    method: 'PUT',
    url: expect.stringContaining(`/doctor/update${name}/7`),
    body,
  });
  const set = Object.entries(store.getState().UpdateAppointmentDataReducer).filter(([, value]) => value);
  expect(Object.fromEntries(set)).toEqual({ [`successUpdate${name}`]: true, [`update${name}`]: 'Saved' });
});

test('a text stored by our own save, whose answer was lost, is no conflict: what was typed since replaces it', async () => {
  const requests = fakeServer((_, { method }) =>
    method === 'GET' ? json({ appointmentId: 7, doctorNotes: '<p>5 mg</p>' }) : new Response('Saved'),
  );
  const update = { appointmentId: 7, updatedData: '<p>5 mg daily</p>', over: '' };
  expect(await run(textUpdates.doctorNotes.request(update))).toMatchObject({
    failure: changedMeanwhile('<p>5 mg</p>'),
  });
  await run(textUpdates.doctorNotes.request({ ...update, tried: ['<p>5 mg</p>'] }));
  expect(requests.at(-1)).toMatchObject({ method: 'PUT', body: '<p>5 mg daily</p>' });
});

test.each([
  ['frequencies without their units', frequencies.request, { frequencies: [] }],
  ['no durations', durations.request, null],
  ['a lab catalogue that is no list', labCatalogue.request, {}],
])('a read that is answered with %s has failed', async (_, request, answer) => {
  fakeServer(() => json(answer));
  expect(await run(request())).toMatchObject({ ok: false });
});

describe('a prescription whose answer was lost', () => {
  const one = { id: 1 };
  const data = {
    appointmentDTO: { appointmentId: 7 },
    medicationBrandDTO: one,
    medicationRouteDTO: one,
    medicationFrequencyDTO: one,
    medicationFrequencyUnitDTO: one,
    medicationDurationDTO: one,
    medicationDurationUnitDTO: one,
    appointmentPrescriptionMeta: { otherMedicationName: 'Zinc', otherRouteName: '' },
    note: '',
    prescriptionId: null,
  };
  const stored = (id: number) => ({ ...data, id, medicationRouteDTO: undefined });
  const holding = (...ids: number[]) =>
    json({ appointmentId: 7, appointmentPrescriptionDTO: ids.map(stored) });
  const add = (changes?: object) =>
    run(addPrescription.request({ data: { ...data, ...changes }, draftKey: 'one' }));

  test('is not taken for an older prescription with the same contents', async () => {
    fakeServer((_, { method }) => (method === 'POST' ? json({}, 504) : holding(1)));
    await run(appointmentDetails.request({ appointmentId: 7 }));
    expect(await add()).toMatchObject({ ok: false });
  });

  test.each([
    [{}, { ok: true }],
    [{ note: 'At night' }, { ok: false, failure: { message: t('Generic:addedByEarlierTry') } }],
  ])(
    'is not sent again once the server shows it; with %j changed, the outcome is %j',
    async (changes, outcome) => {
      fakeServer(() => json({}, 504));
      expect(await add()).toMatchObject({ ok: false });
      const requests = fakeServer(() => holding(2));
      expect(await add(changes)).toMatchObject(outcome);
      expect(requests.map(({ method }) => method)).toEqual(['GET']);
    },
  );
});

test('a changed prescription is sent whole, but never over one that has changed elsewhere', async () => {
  const named = { id: 2, nameEn: 'Two', nameAr: 'اثنان' };
  const item = {
    id: 5,
    medicationBrandDTO: named,
    medicationRouteDTO: { id: 3, name: 'Oral' },
    medicationFrequencyDTO: { id: 2, name: 'Twice' },
    medicationFrequencyUnitDTO: named,
    medicationDurationDTO: named,
    medicationDurationUnitDTO: named,
  } as AppointmentPrescription;
  const was = requestOf(valuesOf(item), 7);
  const data = { ...was, note: 'After meals', medicationDurationDTO: { id: 9 }, prescriptionId: 5 };
  async function updateOver(stored: AppointmentPrescription, tried?: AppointmentPrescriptionRequest[]) {
    const requests = fakeServer((_, { method }) =>
      json(method === 'GET' ? { appointmentId: 7, appointmentPrescriptionDTO: [stored] } : item),
    );
    const outcome = await run(updatePrescription.request({ data, was, tried }));
    return { outcome, sent: requests.slice(1).map(({ body }) => JSON.parse(body as string) as unknown) };
  }
  expect(await updateOver(item)).toMatchObject({ outcome: { ok: true }, sent: [data] });

  // Somebody has replaced the medicine: the new duration was not chosen for this one, so nothing is sent.
  const elsewhere = { ...item, medicationBrandDTO: { id: 4, nameEn: 'Metformin' } };
  expect(await updateOver(elsewhere)).toMatchObject({
    outcome: { ok: false, failure: changedMeanwhile(elsewhere) },
    sent: [],
  });
  // The change is sent after all if this form's own earlier try, whose answer was lost, has stored that medicine.
  const tried = [requestOf(valuesOf(elsewhere), 7)];
  expect(await updateOver(elsewhere, tried)).toMatchObject({ outcome: { ok: true }, sent: [data] });
});
