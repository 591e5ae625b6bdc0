/*
 * Builds a new list of records for two demo patients on each call. Every entry goes through one
 * local helper, which numbers it, looks up its patient in the state and turns file names into
 * attachments. On the way, sample files are written into the state's file map, so the patients and
 * that map must exist beforehand. The dates are fixed text with the day first and do not move with
 * the start time.
 */
import type { PatientId, RecordKind, RecordRequests } from '@/records';
import type { Attachment, HealthRecord } from '../model/HealthRecord';
import type { CommonState } from '../model/State';
import { byId } from './byId';
import { AMAL, YOUSEF } from './seedPatients';
import { storeSample } from './storeSample';

/** The demo patients' health records, the oldest first. */
export function seedHealthRecords({ patients, files }: CommonState): HealthRecord[] {
  // The counter belongs to the call, so each seeding starts again at 7001. It is raised before
  // use, which is why 7000 itself is never given out.
  let lastId = 7000;

  // Each call stores another sample under a new random id, so a name used twice would give two
  // separate files. The name is kept as written, while the content depends on its ending alone:
  // 'haemoglobin.pdf' gets the PDF and 'chest-x-ray.png' the picture.
  const attach = (fileName: string): Attachment => ({
    uuid: storeSample(files, fileName),
    fileName,
    awaitsConfirmation: false,
  });

  // The type parameter ties the details to the kind, so a 'labs' record with the fields of a
  // medication does not compile. Without file names the attachments are an empty list; the two
  // names of 'Earlier results' give two.
  const record = <Kind extends RecordKind>(
    owner: PatientId,
    kind: Kind,
    details: RecordRequests[Kind],
    ...fileNames: string[]
  ) => ({ id: ++lastId, kind, patient: byId(patients, owner), details, attachments: fileNames.map(attach) });

  // Elements are evaluated from top to bottom, so the position decides the id: Amal's records get
  // 7001 to 7011, Yousef's 7012 and 7013. A record inserted in the middle shifts all later ids.
  // The order is that of the ids, not of the medical dates: the procedure of 2011 follows the
  // report of 2023.
  return [
    record(AMAL, 'patientCondition', {
      name: 'Asthma',
      comments: 'Worse in spring and in dusty weather.',
      startDate: '12-04-2005',
      endDate: null,
    }),
    record(AMAL, 'patientCondition', {
      name: 'Anaemia',
      comments: 'From a lack of iron; gone after treatment.',
      startDate: '03-09-2019',
      endDate: '15-03-2020',
    }),
    record(
      AMAL,
      'labs',
      {
        patientLabTypeSpecimenDTO: [{ labTypeSpecimen: { id: 2 } }],
        nameOther: null,
        specimenTypeOther: null,
        description: 'Haemoglobin 12.8 g/dL',
        dateRecorded: '15-03-2020',
      },
      'haemoglobin.pdf',
    ),
    record(AMAL, 'labs', {
      patientLabTypeSpecimenDTO: [],
      nameOther: 'Allergy panel',
      specimenTypeOther: 'Skin',
      description: 'Reacts to house dust and olive pollen.',
      dateRecorded: '20-05-2022',
    }),
    record(
      AMAL,
      'medicalReport',
      { issuedBy: 'Zahrat Al Bahr Clinic', comments: 'Chest X-ray', dateIssued: '08-02-2023' },
      'chest-x-ray.png',
    ),
    record(AMAL, 'procedures', {
      name: { id: 2 },
      nameOther: null,
      type: { id: 1 },
      location: { id: 1 },
      description: 'Without complications.',
      dateRecorded: '27-07-2011',
    }),
    record(
      AMAL,
      'procedures',
      {
        name: { id: 1 },
        nameOther: 'Mole removal',
        type: { id: 1 },
        location: { id: 2 },
        description: 'On the left shoulder; harmless.',
        dateRecorded: '11-10-2021',
      },
      'shoulder.png',
    ),
    record(AMAL, 'medication', {
      name: 'Salbutamol inhaler',
      strength: '100 mcg',
      doctorDirections: 'Two puffs when short of breath.',
      route: { id: 3 },
      frequency: { id: 5 },
      startDate: '12-04-2005',
      endDate: null,
    }),
    record(
      AMAL,
      'medication',
      {
        name: 'Iron tablets',
        strength: '200 mg',
        doctorDirections: 'After a meal, not with tea.',
        route: { id: 2 },
        frequency: { id: 1 },
        startDate: '03-09-2019',
        endDate: '15-03-2020',
      },
      'prescription.pdf',
    ),
    record(
      AMAL,
      'patientGenericHealthRecord',
      {
        name: 'Earlier results',
        description: 'What my last doctor gave me.',
        appointment: { appointmentId: 1011 },
      },
      'results.pdf',
      'scan.png',
    ),
    record(
      AMAL,
      'patientGenericHealthRecord',
      {
        name: 'Blood pressure diary',
        description: 'Morning and evening, for two weeks.',
        appointment: { appointmentId: 1004 },
      },
      'diary.pdf',
    ),
    record(YOUSEF, 'patientCondition', {
      name: 'High blood pressure',
      comments: 'Found at a check-up.',
      startDate: '09-01-2018',
      endDate: null,
    }),
    record(YOUSEF, 'medication', {
      name: 'Amlodipine',
      strength: '5 mg',
      doctorDirections: 'Every morning.',
      route: { id: 2 },
      frequency: { id: 1 },
      startDate: '09-01-2018',
      endDate: null,
    }),
  ];
}
