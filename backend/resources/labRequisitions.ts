/*
 * Serves the lab catalogue to doctors, adds labs to it, and stores the labs requested for an
 * appointment in its visit notes. The catalogue is nested: a category holds sub-categories in
 * `labs`, and each of these holds the actual labs in its own `labs`. It lives in the shared state,
 * so a lab that one doctor adds appears in later answers to others. A request may mix catalogue
 * labs with diagnostics typed by hand, which are kept in a group of their own.
 */
import type { AppointmentLabGroup, LabCategory } from '@/records';
import { signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import { notesInWriting } from '../model/notesInWriting';
import { newId } from '../model/State';
import { OTHER_DIAGNOSTICS } from '../model/VisitNotes';
import { found, invalid } from '../refusals';

export const labRequisitions = resource({
  'GET /api/labRequisition/lab/category': 'doctor',
  'POST /api/labRequisition/lab': 'doctor',
  'POST /api/labRequisition/appointment/lab': 'doctor',
});

/**
 * Added to a new id, so 12 becomes 900,012. This keeps typed diagnostics apart from catalogue labs
 * as long as those have ids below 900,000.
 */
const FIRST_DIAGNOSTIC_ID = 900_000;

const subCategoriesOf = (catalogue: LabCategory[]) => catalogue.flatMap(({ labs }) => labs);

function diagnosticNameOf(meta: unknown) {
  const { type, bodyArea, notes } = input.record(meta);
  return `${input.name(type)}, Body Area: ${input.text(bodyArea)}, Notes: ${input.text(notes)}`;
}

/** The catalogue, cut down to these labs. */
const groupsOf = (catalogue: LabCategory[], labIds: number[]): AppointmentLabGroup[] =>
  catalogue
    .map((category) => ({
      ...category,
      labs: category.labs
        .map(({ name, labs }) => ({
          name,
          labs: labs.filter(({ id }) => labIds.includes(id)).map((lab) => ({ id: lab.id, name: lab.name })),
        }))
        .filter(({ labs }) => labs.length > 0),
    }))
    .filter(({ labs }) => labs.length > 0);

labRequisitions.get('/api/labRequisition/lab/category', (c) => {
  signedInDoctor(c);
  return c.json(c.var.state.labCatalogue);
});

labRequisitions.post('/api/labRequisition/lab', async (c) => {
  signedInDoctor(c);
  const body = await input.jsonBody(c);
  const name = input.name(body.name);
  const wanted = input.wholeNumber(input.record(body.category).id);
  // This is the catalogue's own array, not a copy, so the push below changes what everybody reads.
  const { labs } = found(subCategoriesOf(c.var.state.labCatalogue).find(({ id }) => id === wanted));
  // Case is ignored: `cbc` finds an existing `CBC` in this sub-category, which is returned instead
  // of a second entry.
  const known = labs.find((lab) => lab.name.toLowerCase() === name.toLowerCase());
  if (!known) labs.push({ id: newId(c.var.state), name, selected: false });
  return c.json(known ?? labs.at(-1));
});

labRequisitions.post('/api/labRequisition/appointment/lab', async (c) => {
  const doctor = signedInDoctor(c);
  const { state } = c.var;
  const body = await input.jsonBody(c);
  const { notes, save } = notesInWriting(state, doctor, input.wholeNumber(body.appointmentId));
  const labIds = input.list(body.labIds, input.wholeNumber);
  const typed = input.list(body.appointmentLabMetas, diagnosticNameOf);

  // `save` receives a whole new list of labs, so diagnostics saved earlier must be read here to be
  // carried over.
  const earlier = notes.labs.find(({ id }) => id === OTHER_DIAGNOSTICS.id)?.labs ?? [];
  const known = [...earlier, ...subCategoriesOf(state.labCatalogue).flatMap(({ labs }) => labs)];
  // One unknown id refuses the whole request before anything is saved. An empty list passes and
  // clears the earlier choice.
  if (!labIds.every((labId) => known.some(({ id }) => id === labId))) throw invalid();

  // With 900,012 and 900,013 saved, sending only 900,012 and one typed entry keeps the first,
  // drops the second and gives the typed one a new id.
  const diagnostics = [
    ...earlier.filter(({ id }) => labIds.some((labId) => labId === id)),
    ...typed.map((name) => ({ id: FIRST_DIAGNOSTIC_ID + newId(state), name })),
  ];
  const labs = [{ ...OTHER_DIAGNOSTICS, labs: diagnostics }, ...groupsOf(state.labCatalogue, labIds)];
  save({ labs }, 'notes_updated');
  return c.json(DONE);
});
