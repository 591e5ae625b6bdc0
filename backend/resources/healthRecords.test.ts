/*
 * Follows health records through the HTTP interface: the life of their files, who may read or
 * change them, and how a lab gets its type. The first test is one long story in which each step
 * needs the files left by the step before. The others start from seeded records and mostly check
 * refusals.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type {
  GenericHealthRecord,
  MedicalReport,
  PatientLab,
  PatientProfile,
  StoredFile,
  UploadAddress,
} from '@/records';
import { HANA, OMAR } from '../seeds/doctorTable';
import { AMAL, HUDA, YOUSEF } from '../seeds/seedPatients';
import { testServer } from '../testing/testServer';

const REPORT = { issuedBy: 'A clinic', comments: 'All well', dateIssued: '01-02-2020' };
/**
 * The null uuid marks a file as new. An entry with a uuid stands for a file that the record
 * already has.
 */
const announced = (fileName: string) => ({ contentType: 'text/plain', fileName, url: null, uuid: null });

test("a new record's files show once confirmed; an update keeps those it lists and shows new ones on arrival", async (t) => {
  const { answer, refusal, send } = testServer(t);
  const as = AMAL;
  // The content type must equal the announced one and the body must not be empty, or the upload is
  // refused.
  const upload = ({ url }: UploadAddress) =>
    answer(`PUT ${url}`, { body: 'words', headers: { 'content-type': 'text/plain' } });
  // The newest record comes first, so this reads the one that the test has just made. Its file
  // list travels as JSON text inside imageUrl.
  async function stored() {
    const [newest] = await answer<MedicalReport[]>('GET /api/medicalReport/', { as });
    return JSON.parse(newest!.imageUrl!) as StoredFile[];
  }

  const { id } = await answer<MedicalReport>('POST /api/medicalReport/', { as, body: REPORT });
  const confirm = `PUT /api/medicalReport/imageUploadStatus?status=true&id=${id}`;
  const [a, b] = await answer<UploadAddress[]>(`PUT /api/medicalReport/imageUploadMultiple/?entityId=${id}`, {
    as,
    body: [announced('a'), announced('b')],
  });
  await upload(a!);
  // Only one of the two files has arrived, so the confirmation fails as a whole. Once both are
  // there they still stay hidden until it succeeds.
  await refusal(400, confirm, { as });
  await upload(b!);
  assert.deepEqual(await stored(), []);
  await answer(confirm, { as });

  // The empty imageUrl must not remove any files: the next request still finds 'b' at index 1.
  await answer('PUT /api/medicalReport/', { as, body: { id, comments: 'Changed', imageUrl: '[]' } });
  // Listing only 'b' drops 'a'. The two entries without a uuid get one upload address each, hence
  // the length of 2.
  const addresses = await answer<UploadAddress[]>(`PUT /api/medicalReport//updateUrls/${id}`, {
    as,
    body: [(await stored())[1], announced('c'), announced('never sent')],
  });
  assert.equal(addresses.length, 2);
  await upload(addresses[0]!);
  // 'c' shows without a confirmation, while 'never sent' stays out because its bytes never came.
  assert.deepEqual(
    (await stored()).map(({ fileName }) => fileName),
    ['b', 'c'],
  );
  assert.equal((await send(`GET ${a!.url}`)).status, 404);

  await answer(`DELETE /api/medicalReport//${id}`, { as });
  assert.equal((await send(`GET ${b!.url}`)).status, 404);
});

test('a record is changed by its patient alone, and read by the doctors with whom that patient has booked', async (t) => {
  const { answer, refusal } = testServer(t);
  const [lab] = await answer<PatientLab[]>(`GET /api/lab/patient/${AMAL}`, { as: OMAR });
  const { id } = lab!;
  const as = YOUSEF;
  // Yousef sends back a complete, valid lab, so only its owner can be the reason for the refusal.
  await refusal(404, 'PUT /api/lab/', { as, body: lab });
  await refusal(404, `DELETE /api/lab//${id}`, { as });
  await refusal(404, `PUT /api/lab//updateUrls/${id}`, { as, body: [] });
  await refusal(404, `PUT /api/lab/imageUploadMultiple/?entityId=${id}`, { as, body: [] });
  // Amal owns this record, but it is a lab, and the medication path looks only among medications.
  await refusal(404, `DELETE /api/medication//${id}`, { as: AMAL });
  await refusal(404, `GET /api/lab/patient/${HUDA}`, { as: HANA });

  // Appointment 1004 is not Yousef's, so he can attach nothing to it. The list that Omar reads
  // below proves that 'Planted' was not stored.
  const body = { name: 'Planted', description: 'On her visit', appointment: { appointmentId: 1004 } };
  await refusal(404, 'POST /api/genericHealthRecord/', { as, body });
  const ofVisit = 'GET /api/genericHealthRecord/patient/appointment/1004';
  for (const stranger of [YOUSEF, HANA]) await refusal(404, ofVisit, { as: stranger });
  const attached = await answer<GenericHealthRecord[]>(ofVisit, { as: OMAR });
  assert.deepEqual(
    attached.map(({ name }) => name),
    ['Blood pressure diary'],
  );
});

test("a lab's type follows from its specimen, and a lab without a specimen needs names of its own", async (t) => {
  const { answer, refusal } = testServer(t);
  const lab = { dateRecorded: '01-02-2020', description: 'Clear', patientLabTypeSpecimenDTO: [] };
  await refusal(400, 'POST /api/lab/', { as: AMAL, body: lab });
  // The request names no type: specimen 4 alone leads to 'Urine'.
  const body = { ...lab, patientLabTypeSpecimenDTO: [{ labTypeSpecimen: { id: 4 } }] };
  assert.equal((await answer<PatientLab>('POST /api/lab/', { as: AMAL, body })).labType?.name, 'Urine');
});

test('the profile shows who gives blood', async (t) => {
  const { answer } = testServer(t);
  await answer('PUT /api/patient/bloodDonor/true', { as: AMAL });
  assert.equal((await answer<PatientProfile>('GET /api/patient/profile/', { as: AMAL })).bloodDonor, true);
});
