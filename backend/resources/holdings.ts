/** The specialities that a doctor holds. The catalogue decides which are primary, whatever a request says. */
import { signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { newId, type Doctor } from '../model/State';
import { found, invalid, Refusal } from '../refusals';

export const holdings = resource({
  'POST /api/doctor_speciality/doctor/add': 'doctor',
  'PUT /api/doctor_speciality/doctor/update': 'doctor',
  'DELETE /api/doctor_speciality/doctor/delete/:id': 'doctor',
});

/**
 * Both routes take a list but accept exactly one entry. Broken JSON becomes undefined, fails the
 * array check and is refused in the same way.
 */
async function soleEntry(c: Call) {
  const list: unknown = await c.req.json().catch(() => undefined);
  if (!Array.isArray(list) || list.length !== 1) throw invalid();
  return input.record(list[0]);
}

/**
 * Only the doctor's own holdings are searched, so the id of another doctor's holding is simply not
 * found.
 */
const ownHolding = (doctor: Doctor, wanted: unknown) =>
  found(doctor.holdings.find(({ id }) => id === input.wholeNumber(wanted)));

holdings.post('/api/doctor_speciality/doctor/add', async (c) => {
  const doctor = signedInDoctor(c);
  const entry = await soleEntry(c);
  const since = input.pastYear(entry.years);
  // What is stored is the catalogue's own entry. Its parentId decides what is primary, and an
  // isPrimary in the request is never read.
  const speciality = found(
    c.var.state.specialities.find(({ id }) => id === input.wholeNumber(entry.specialityId)),
  );
  const holds = (id: number) => doctor.holdings.some((holding) => holding.speciality.id === id);
  if (holds(speciality.id)) {
    throw new Refusal('taken', { en: 'You hold this speciality already.', ar: 'هذا التخصص مضاف بالفعل.' });
  }
  // A parentId of null means primary and needs nothing first. Any other speciality needs its
  // parent among the holdings.
  if (speciality.parentId !== null && !holds(speciality.parentId)) {
    throw new Refusal('wrong_status', {
      en: 'Add its primary speciality first.',
      ar: 'أضف تخصصه الرئيسي أولًا.',
    });
  }
  doctor.holdings.push({ id: newId(c.var.state), speciality, since });
  return c.json(DONE);
});

holdings.put('/api/doctor_speciality/doctor/update', async (c) => {
  const doctor = signedInDoctor(c);
  const entry = await soleEntry(c);
  // Only the year is taken from the entry. To change the speciality itself, a doctor has to add
  // one and delete another.
  ownHolding(doctor, entry.id).since = input.pastYear(entry.years);
  return c.json(DONE);
});

holdings.delete('/api/doctor_speciality/doctor/delete/:id', (c) => {
  const doctor = signedInDoctor(c);
  const holding = ownHolding(doctor, c.req.param('id'));
  const others = doctor.holdings.filter((other) => other !== holding);
  // The check looks at what would remain. An empty rest fails, and so does a rest made up only of
  // sub specialities.
  if (!others.some(({ speciality }) => speciality.parentId === null)) {
    throw new Refusal('wrong_status', {
      en: 'One primary speciality must remain.',
      ar: 'يجب أن يبقى تخصص رئيسي واحد.',
    });
  }
  // This matters when a second primary remains: the check above passes, but the children of the
  // deleted one would lose their parent.
  if (others.some(({ speciality }) => speciality.parentId === holding.speciality.id)) {
    throw new Refusal('wrong_status', {
      en: 'Delete its sub specialities first.',
      ar: 'احذف تخصصاته الفرعية أولًا.',
    });
  }
  doctor.holdings = others;
  return c.json(DONE);
});
