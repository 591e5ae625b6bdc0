/*
 * Serves the lists a doctor picks from when he prescribes, and adds, changes or deletes
 * prescriptions in an appointment's visit notes. A sent prescription is first rebuilt from those
 * lists by `prescriptionIn`; then `notesInWriting` supplies the current notes and a `save`
 * function, which is handed the complete new list each time. Adding finds the notes by appointment
 * id, while changing and deleting find them by prescription id.
 */
import type { MedicationDurations, MedicationFrequencies } from '@/records';
import { signedIn, signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { notesInWriting } from '../model/notesInWriting';
import { newId, type Doctor } from '../model/State';
import type { Prescription } from '../model/VisitNotes';
import { found, invalid } from '../refusals';
import * as lists from '../seeds/prescriptionChoices';
import { OTHER_ID } from '../seeds/recordChoices';
import { prescriptionView, routeView } from '../views/visitNotesView';

export const prescriptions = resource({
  'GET /api/prescription/brands/getall': 'signed in',
  'GET /api/prescription/routes': 'doctor',
  'GET /api/prescription/frequencies': 'doctor',
  'GET /api/prescription/durations': 'doctor',
  'POST /api/prescription/add': 'doctor',
  'PUT /api/prescription/update/:id': 'doctor',
  'DELETE /api/prescription/delete/:id': 'doctor',
});

/**
 * Returns the entry of our own list, so whatever else the client sent along with the id, such as
 * another name, is ignored. The ids are compared strictly: the text "3" does not match the number
 * 3.
 */
function chosen<Choice extends { id: number }>(list: Choice[], sent: unknown) {
  const choice = list.find(({ id }) => id === input.record(sent).id);
  if (!choice) throw invalid();
  return choice;
}

function prescriptionIn(body: Record<string, unknown>): Omit<Prescription, 'id'> {
  const brand = chosen(lists.brands, body.medicationBrandDTO);
  const route = chosen(lists.routes, body.medicationRouteDTO);
  const meta = input.record(body.appointmentPrescriptionMeta);
  // When the doctor picks the "other" entry, the text is the only thing that names the brand or
  // route, so it must pass as a name, which cannot be blank. For a listed entry it is read as
  // ordinary text.
  const freeText = ({ id }: { id: number }, text: unknown) =>
    (id === OTHER_ID ? input.name : input.text)(text);
  return {
    medicationBrandDTO: brand,
    route,
    medicationFrequencyDTO: chosen(lists.frequencies, body.medicationFrequencyDTO),
    medicationFrequencyUnitDTO: chosen(lists.frequencyUnits, body.medicationFrequencyUnitDTO),
    medicationDurationDTO: chosen(lists.durations, body.medicationDurationDTO),
    medicationDurationUnitDTO: chosen(lists.durationUnits, body.medicationDurationUnitDTO),
    appointmentPrescriptionMeta: {
      otherMedicationName: freeText(brand, meta.otherMedicationName),
      otherRouteName: freeText(route, meta.otherRouteName),
    },
    note: input.text(body.note),
  };
}

/** The prescription whose id is in the address, and the visit notes that hold it. */
function named(c: Call, doctor: Doctor) {
  const { state } = c.var;
  const id = input.wholeNumber(c.req.param('id'));
  // The search runs through the notes of all appointments and does not look at whose they are. The
  // doctor and the appointment found go to `notesInWriting` together.
  const [appointmentId] = found(
    [...state.visitNotes].find(([, notes]) => notes.prescriptions.some((each) => each.id === id)),
  );
  return { id, ...notesInWriting(state, doctor, appointmentId) };
}

prescriptions.get('/api/prescription/brands/getall', (c) => {
  signedIn(c);
  return c.json(lists.brands);
});

prescriptions.get('/api/prescription/routes', (c) => {
  signedInDoctor(c);
  return c.json(lists.routes.map((route) => routeView(c, route)));
});

prescriptions.get('/api/prescription/frequencies', (c) => {
  signedInDoctor(c);
  const { frequencies, frequencyUnits } = lists;
  return c.json({ frequencies, frequencyUnits } satisfies MedicationFrequencies);
});

prescriptions.get('/api/prescription/durations', (c) => {
  signedInDoctor(c);
  const { durations, durationUnits } = lists;
  return c.json({ durations, durationUnits } satisfies MedicationDurations);
});

prescriptions.post('/api/prescription/add', async (c) => {
  const doctor = signedInDoctor(c);
  const body = await input.jsonBody(c);
  const appointmentId = input.wholeNumber(input.record(body.appointmentDTO).appointmentId);
  // The body is awaited before the notes are read. From here to `save` nothing waits, so no other
  // request can change the list in between and have its change overwritten.
  const { notes, save } = notesInWriting(c.var.state, doctor, appointmentId);
  // `prescriptionIn` runs before `newId`, so a refused body uses up no id.
  const added = { ...prescriptionIn(body), id: newId(c.var.state) };
  save({ prescriptions: [...notes.prescriptions, added] }, 'prescription_updated');
  return c.json(prescriptionView(c, added));
});

prescriptions.put('/api/prescription/update/:id', async (c) => {
  const doctor = signedInDoctor(c);
  const body = await input.jsonBody(c);
  // Looked up after the body has arrived, so that the notes are current when they are saved.
  const { id, notes, save } = named(c, doctor);
  // The body replaces the prescription as a whole: a choice that is left out is refused, not kept
  // from before. Only the id carries over.
  const changed = { ...prescriptionIn(body), id };
  // Mapping keeps the prescription at its place in the list.
  const all = notes.prescriptions.map((each) => (each.id === id ? changed : each));
  save({ prescriptions: all }, 'prescription_updated');
  return c.json(prescriptionView(c, changed));
});

prescriptions.delete('/api/prescription/delete/:id', (c) => {
  const { id, notes, save } = named(c, signedInDoctor(c));
  save({ prescriptions: notes.prescriptions.filter((each) => each.id !== id) }, 'prescription_updated');
  return c.json(DONE);
});
