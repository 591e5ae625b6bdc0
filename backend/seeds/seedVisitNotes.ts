/*
 * Builds the notes of three visits as a map keyed by appointment id. Each entry starts from empty
 * notes, lays the visit's own texts over them, and gets the same two prescriptions and three lab
 * groups, with some ids derived from the appointment.
 */
import type { AppointmentId } from '@/records';
import { emptyNotes, OTHER_DIAGNOSTICS, type Prescription, type VisitNotes } from '../model/VisitNotes';
import { byId } from './byId';
import { brands, durations, durationUnits, frequencies, frequencyUnits, routes } from './prescriptionChoices';

/**
 * Ten ids are set aside for each appointment: 1010 gives 10100 and 10101, and 1011 starts at
 * 10110. An eleventh prescription would take the first id of the next appointment.
 */
const prescriptionsOf = (appointmentId: AppointmentId): Prescription[] => [
  {
    id: appointmentId * 10,
    medicationBrandDTO: byId(brands, 2),
    route: byId(routes, 2),
    medicationFrequencyDTO: byId(frequencies, 2),
    medicationFrequencyUnitDTO: byId(frequencyUnits, 1),
    medicationDurationDTO: byId(durations, 5),
    medicationDurationUnitDTO: byId(durationUnits, 2),
    note: 'After meals.',
  },
  {
    id: appointmentId * 10 + 1,
    medicationBrandDTO: byId(brands, 1),
    route: byId(routes, 1),
    medicationFrequencyDTO: byId(frequencies, 1),
    medicationFrequencyUnitDTO: byId(frequencyUnits, 1),
    medicationDurationDTO: byId(durations, 1),
    medicationDurationUnitDTO: byId(durationUnits, 4),
    appointmentPrescriptionMeta: {
      otherMedicationName: 'Magnesium 300 mg',
      otherRouteName: 'Dissolved in water',
    },
  },
];

/**
 * The first lab is free text, so its id is made from the appointment: 1001 gives 900001, well
 * above the catalogue's ids. The others repeat what the seeded catalogue hands out, such as 1004
 * for Glucose, and must change along with it.
 */
const labsOf = (appointmentId: AppointmentId): VisitNotes['labs'] => [
  {
    ...OTHER_DIAGNOSTICS,
    labs: [{ id: 899_000 + appointmentId, name: 'ECG, Body Area: Chest, Notes: At rest' }],
  },
  {
    id: 2,
    name: 'Blood',
    labs: [
      { name: 'Count', labs: [{ id: 1001, name: 'CBC' }] },
      { name: 'Chemistry', labs: [{ id: 1004, name: 'Glucose' }] },
    ],
  },
  { id: 3, name: 'Urine', labs: [{ name: 'General', labs: [{ id: 1008, name: 'Urinalysis' }] }] },
];

/**
 * The texts are HTML fragments, so a literal less-than sign has to be written as an entity.
 */
const HEART = {
  diagnosis: '<p><b>Sinus tachycardia</b> on exertion. Pulse at rest &lt;90.</p>',
  followUpInstructions: '<ul><li>Walk for 30 minutes a day.</li><li>No coffee after noon.</li></ul>',
  doctorNotes: '<p>Check the <b>thyroid</b> if it goes on.</p>',
};
const HEART_IN_ARABIC = {
  diagnosis: '<p><b>تسارع في ضربات القلب</b> عند المجهود. النبض في الراحة &lt;90.</p>',
  followUpInstructions: '<ul><li>المشي 30 دقيقة يوميًا.</li><li>تجنّب القهوة بعد الظهر.</li></ul>',
  doctorNotes: '<p>فحص <b>الغدة الدرقية</b> إذا استمرت الأعراض.</p>',
};
const SLEEP = {
  diagnosis: '<p><b>Insomnia</b>, brought on by stress at work.</p><p><b>أرق</b> سببه ضغط العمل.</p>',
  followUpInstructions: '<ul><li>Go to bed at the same hour.</li><li>لا شاشات قبل النوم بساعة.</li></ul>',
  doctorNotes: '<p>No sign of <b>depression</b>.</p>',
  prescription: 'Camomile tea in the evening.',
};

/**
 * Later spreads win, so the texts must come after the empty notes, or they would be blanked again.
 * Just the sleep visit brings a prescription text; the other two keep what the empty notes hold
 * there.
 */
export const seedVisitNotes = () =>
  new Map<AppointmentId, VisitNotes>(
    (
      [
        [1001, HEART],
        [1010, HEART_IN_ARABIC],
        [1011, SLEEP],
      ] as const
    ).map(([id, texts]) => [
      id,
      { ...emptyNotes(), ...texts, prescriptions: prescriptionsOf(id), labs: labsOf(id) },
    ]),
  );
