/*
 * Saves the four texts a doctor writes about a visit, one route for each. A table drives the loop
 * that registers them, giving the path, the field to save, how the body is read and what news to
 * tell.
 */
import { signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { notesInWriting } from '../model/notesInWriting';

export const visitTexts = resource({
  'PUT /api/appointment/doctor/updateDiagnosis/:id': 'doctor',
  'PUT /api/appointment/doctor/updatePrescription/:id': 'doctor',
  'PUT /api/appointment/doctor/updateNotes/:id': 'doctor',
  'PUT /api/appointment/doctor/updateInstructions/:id': 'doctor',
});

/**
 * A body that is not JSON becomes undefined here, which leaves the refusal to input.text.
 */
const jsonString = (c: Call) => c.req.json().catch(() => undefined);
const bareText = (c: Call) => c.req.text();

for (const [path, field, bodyOf, told] of [
  ['updateDiagnosis', 'diagnosis', jsonString, 'diagnosis_updated'],
  ['updatePrescription', 'prescription', jsonString, 'prescription_updated'],
  ['updateInstructions', 'followUpInstructions', bareText, 'follow_up_updated'],
  ['updateNotes', 'doctorNotes', bareText, undefined],
] as const) {
  visitTexts.put(`/api/appointment/doctor/${path}/:id`, async (c) => {
    const doctor = signedInDoctor(c);
    const text = input.text(await bodyOf(c));
    // The notes route passes undefined as its news, unlike the other three.
    notesInWriting(c.var.state, doctor, input.wholeNumber(c.req.param('id'))).save({ [field]: text }, told);
    return c.json(DONE);
  });
}
