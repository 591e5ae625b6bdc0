/*
 * Keeps a doctor's own list of certificates: adding, changing and deleting them. Each handler
 * resolves the signed-in doctor first and then works on that doctor's `certificates` array alone.
 * Adding and changing read title and year through one shared helper and answer with the resulting
 * view, while deleting answers `DONE`.
 */
import { signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import { newId, type Certificate, type Doctor } from '../model/State';
import { found } from '../refusals';
import { certificateView } from '../views/profiles';
import { replacePicture } from './profilePictures';

export const certificates = resource({
  'POST /api/certification/doctor/add': 'doctor',
  'PUT /api/certification/doctor/update': 'doctor',
  'DELETE /api/certification/delete/:id': 'doctor',
});

/**
 * Looking only in the caller's list doubles as the ownership check: a colleague's certificate id
 * is simply not found.
 */
const ownCertificate = (doctor: Doctor, wanted: unknown) =>
  found(doctor.certificates.find(({ id }) => id === input.wholeNumber(wanted)));

function fieldsIn(body: Record<string, unknown>) {
  // The body carries one title, so it fills both languages.
  const title = input.name(body.title);
  return { title: { en: title, ar: title }, year: input.pastYear(body.year) };
}

certificates.post('/api/certification/doctor/add', async (c) => {
  const doctor = signedInDoctor(c);
  const fields = fieldsIn(await input.jsonBody(c));
  const certificate: Certificate = {
    id: newId(c.var.state),
    ...fields,
    picture: null,
    announcedPicture: null,
  };
  doctor.certificates.push(certificate);
  return c.json(certificateView(c, doctor, certificate));
});

certificates.put('/api/certification/doctor/update', async (c) => {
  const doctor = signedInDoctor(c);
  const body = await input.jsonBody(c);
  const certificate = ownCertificate(doctor, body.id);
  // Both fields are read before either is assigned, so input that throws leaves the certificate as
  // it was. With a stored title of en "A", ar "B", sending "A" keeps "B", while sending "C" sets
  // both to "C".
  const { title, year } = fieldsIn(body);
  // An unchanged title keeps its Arabic wording.
  if (title.en !== certificate.title.en) certificate.title = title;
  certificate.year = year;
  return c.json(certificateView(c, doctor, certificate));
});

certificates.delete('/api/certification/delete/:id', (c) => {
  const doctor = signedInDoctor(c);
  const certificate = ownCertificate(doctor, c.req.param('id'));
  // Filtering the list does nothing about the picture, so it is replaced by null while the
  // certificate is still at hand.
  replacePicture(c.var.state, certificate, null);
  doctor.certificates = doctor.certificates.filter((other) => other !== certificate);
  return c.json(DONE);
});
