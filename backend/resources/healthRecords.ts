/*
 * Serves six kinds of health records with one set of handlers, registered in a loop over a table.
 * Patients create, change and delete their own records, while doctors only read. Records sit in
 * one shared list and point by uuid to files that are stored apart, so whatever removes a record
 * or an attachment must also delete its file. Uploading takes two steps: the record's routes hand
 * out addresses, and the bytes then go to those.
 */
import type { RecordKind, UploadAddress } from '@/records';
import { signedIn, signedInDoctor, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { ownAppointment, ownPatient } from '../model/appointments';
import type { Attachment, HealthRecord } from '../model/HealthRecord';
import { recordDetails } from '../model/recordDetails';
import { newId, type Patient, type State } from '../model/State';
import { found, invalid } from '../refusals';
import { fileAddress } from '../views/addresses';
import { healthRecordView } from '../views/healthRecordView';
import { announceFile } from './files';

/**
 * Each row feeds both the access table and the loop that registers handlers. A forDoctors value
 * replaces the 'patient' part of the doctors' path, as in
 * /api/genericHealthRecord/patient/view/:id.
 */
const KINDS: Array<{ kind: RecordKind; base: string; forDoctors?: string; hasFiles?: false }> = [
  { kind: 'patientCondition', base: '/api/patient/condition', hasFiles: false },
  { kind: 'labs', base: '/api/lab' },
  { kind: 'medicalReport', base: '/api/medicalReport' },
  { kind: 'procedures', base: '/api/procedure' },
  { kind: 'medication', base: '/api/medication' },
  { kind: 'patientGenericHealthRecord', base: '/api/genericHealthRecord', forDoctors: 'patient/view' },
];

/**
 * The paths and the defaults for forDoctors and hasFiles must match those of the loop below. For
 * labs this gives 'GET /api/lab/patient/:id' for doctors.
 */
export const healthRecords = resource({
  ...Object.fromEntries(
    KINDS.flatMap(({ base, forDoctors = 'patient', hasFiles = true }) => [
      [`GET ${base}`, 'patient'],
      [`POST ${base}`, 'patient'],
      [`PUT ${base}`, 'patient'],
      [`DELETE ${base}/:id`, 'patient'],
      [`GET ${base}/${forDoctors}/:id`, 'doctor'],
      ...(hasFiles
        ? [
            [`PUT ${base}/imageUploadMultiple`, 'patient'],
            [`PUT ${base}/imageUploadStatus`, 'patient'],
            [`PUT ${base}/updateUrls/:id`, 'patient'],
          ]
        : []),
    ]),
  ),
  'GET /api/genericHealthRecord/patient/appointment/:id': 'signed in',
  'PUT /api/patient/bloodDonor/:isDonor': 'patient',
});

/** A patient's records of one kind, the newest first. */
const recordsOf = <Kind extends RecordKind>(c: Call, kind: Kind, patient: Patient) =>
  c.var.state.healthRecords
    .filter((record): record is HealthRecord<Kind> => record.kind === kind && record.patient === patient)
    .reverse();

const listed = (c: Call, records: HealthRecord[]) => c.json(records.map((each) => healthRecordView(c, each)));

/**
 * The search covers only the caller's records of this kind. Another patient's id, an id of another
 * kind and an unknown id therefore all end in the same 404.
 */
function ownRecord(c: Call, kind: RecordKind, id: unknown) {
  const own = recordsOf(c, kind, signedInPatient(c));
  const wanted = input.wholeNumber(id);
  return found(own.find((record) => record.id === wanted));
}

/**
 * A body that is not JSON becomes undefined and is judged by input.list like any other value. The
 * uuid later tells a file to keep from a new one.
 */
const announcedFiles = async (c: Call) =>
  input.list(await c.req.json().catch(() => undefined), (entry) => {
    const { contentType, fileName, uuid } = input.record(entry);
    return {
      contentType: input.name(contentType),
      fileName: input.text(fileName),
      uuid: input.optional(uuid, input.text),
    };
  });

/**
 * The files go first, while the old list still names them. Shortening the list alone would leave
 * the bytes readable at their address.
 */
function keepOnly(state: State, record: HealthRecord, keep: (attachment: Attachment) => boolean) {
  for (const attachment of record.attachments) if (!keep(attachment)) state.files.delete(attachment.uuid);
  record.attachments = record.attachments.filter(keep);
}

/**
 * Gives each file an upload address, in the order of the list. With awaitsConfirmation the file
 * stays hidden until the patient confirms it, otherwise it shows once its bytes arrive. The caller
 * must have checked who owns the record.
 */
function expectUploads(
  c: Call,
  record: HealthRecord,
  files: Array<{ contentType: string; fileName: string }>,
  awaitsConfirmation: boolean,
) {
  const added = files.map(({ contentType, fileName }) => ({
    uuid: announceFile(c.var.state, contentType),
    fileName,
    awaitsConfirmation,
  }));
  record.attachments.push(...added);
  return c.json<UploadAddress[]>(added.map(({ uuid }) => ({ url: fileAddress(c, uuid) })));
}

for (const { kind, base, forDoctors = 'patient', hasFiles = true } of KINDS) {
  healthRecords.get(base, (c) => listed(c, recordsOf(c, kind, signedInPatient(c))));

  healthRecords.get(`${base}/${forDoctors}/:id`, (c) => {
    const doctor = signedInDoctor(c);
    const wanted = input.wholeNumber(c.req.param('id'));
    // ownPatient limits a doctor to patients who have booked with him, and answers 404 for others.
    return listed(c, recordsOf(c, kind, ownPatient(c.var.state, doctor, wanted)));
  });

  healthRecords.post(base, async (c) => {
    const { state } = c.var;
    const patient = signedInPatient(c);
    // The details are checked before an id is taken and the record stored, so a refused body
    // leaves nothing behind.
    const details = recordDetails[kind](await input.jsonBody(c), patient, state);
    const record = { id: newId(state), kind, patient, details, attachments: [] };
    state.healthRecords.push(record);
    return c.json(healthRecordView(c, record));
  });

  healthRecords.put(base, async (c) => {
    const patient = signedInPatient(c);
    const body = await input.jsonBody(c);
    const record = ownRecord(c, kind, body.id);
    // Fields missing from the body keep their stored values: sending only an id and comments
    // leaves issuedBy as it was. The merged result passes the same checks as a new record.
    // Attachments are kept outside the details, so this route cannot change them.
    record.details = recordDetails[kind]({ ...record.details, ...body }, patient, c.var.state);
    return c.json(healthRecordView(c, record));
  });

  healthRecords.delete(`${base}/:id`, (c) => {
    const { state } = c.var;
    const record = ownRecord(c, kind, c.req.param('id'));
    // This has to come while the record is at hand, since only its attachments know the uuids of
    // its files.
    keepOnly(state, record, () => false);
    state.healthRecords = state.healthRecords.filter((other) => other !== record);
    return c.json(DONE);
  });

  if (!hasFiles) continue;

  healthRecords.put(`${base}/imageUploadMultiple`, async (c) => {
    signedInPatient(c);
    const files = await announcedFiles(c);
    // ownRecord runs before expectUploads, so a request for someone else's record registers no
    // files.
    return expectUploads(c, ownRecord(c, kind, c.req.query('entityId')), files, true);
  });

  healthRecords.put(`${base}/imageUploadStatus`, (c) => {
    const { attachments } = ownRecord(c, kind, c.req.query('id'));
    // Files added through updateUrls are not awaited and cannot block this. With nothing awaited,
    // a status of 'true' succeeds and changes nothing.
    const awaited = attachments.filter(({ awaitsConfirmation }) => awaitsConfirmation);
    // All awaited files must have arrived before any flag is cleared. If 'a' is there and 'b' is
    // not, both stay hidden.
    if (c.req.query('status') !== 'true' || awaited.some(({ uuid }) => !c.var.state.files.get(uuid)?.bytes))
      throw invalid('A file has not arrived.', 'لم يصل أحد الملفات.');
    for (const attachment of awaited) attachment.awaitsConfirmation = false;
    return c.json(DONE);
  });

  healthRecords.put(`${base}/updateUrls/:id`, async (c) => {
    signedInPatient(c);
    const files = await announcedFiles(c);
    const record = ownRecord(c, kind, c.req.param('id'));
    // The list says what remains, so an empty one removes every file. A uuid that the record does
    // not have keeps nothing and adds nothing.
    keepOnly(c.var.state, record, ({ uuid }) => files.some((file) => file.uuid === uuid));
    return expectUploads(
      c,
      record,
      files.filter(({ uuid }) => !uuid),
      false,
    );
  });
}

healthRecords.get('/api/genericHealthRecord/patient/appointment/:id', (c) => {
  const caller = signedIn(c);
  const wanted = input.wholeNumber(c.req.param('id'));
  // The patient is taken from the appointment because the caller may be either party. The filter
  // below then limits both to the records of this one visit.
  const { patient } = ownAppointment(c.var.state, caller, wanted);
  const all = recordsOf(c, 'patientGenericHealthRecord', patient);
  return listed(
    c,
    all.filter(({ details }) => details.appointment?.appointmentId === wanted),
  );
});

healthRecords.put('/api/patient/bloodDonor/:isDonor', (c) => {
  const patient = signedInPatient(c);
  // The comparison is needed because the path holds text, and the text 'false' would count as
  // true.
  patient.bloodDonor = input.oneOf(['true', 'false'])(c.req.param('isDonor')) === 'true';
  return c.json(DONE);
});
