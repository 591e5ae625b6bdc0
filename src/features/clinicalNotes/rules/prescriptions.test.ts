import type { AppointmentDTO, AppointmentPrescription } from '@/records';
import { wordsOf } from '../shared/wordsOf';
import { requestOf, valuesOf } from '../state/prescriptionValues';
import { diagnosticDraftKey, prescriptionDraftKey, untakenOrders } from './orderDrafts';
import { errorsOf } from './prescriptionForm';
import { cellsOf, personOf } from './reportWords';

const other: AppointmentPrescription = {
  id: 7,
  medicationBrandDTO: { id: 40, nameEn: 'Other', nameAr: 'أخرى' },
  medicationRouteDTO: { id: 1, name: 'أخرى' },
  medicationFrequencyDTO: { id: 2, name: 'Twice', nameAr: null },
  medicationFrequencyUnitDTO: { id: 3, nameEn: 'a day', nameAr: 'يوميًا' },
  medicationDurationDTO: { id: 4, nameEn: '5', nameAr: '٥' },
  medicationDurationUnitDTO: { id: 5, nameEn: 'days', nameAr: 'أيام' },
  appointmentPrescriptionMeta: { otherMedicationName: 'Zinc', otherRouteName: 'In water' },
  note: ' After meals ',
};
const listed = {
  ...other,
  medicationBrandDTO: { id: 2, nameAr: 'حديد' },
  medicationRouteDTO: { id: 2, name: 'Oral' },
};
const NONE = { id: 9, nameEn: 'N/A' };

test.each<[string, AppointmentPrescription, string[]]>([
  ['typed names', other, ['Zinc', 'Twice', 'a day for 5 days', 'In water']],
  [
    'typed names that were later replaced by a choice from the lists',
    listed,
    ['حديد', 'Twice', 'a day for 5 days', 'Oral'],
  ],
  [
    'neither route nor units',
    { ...other, medicationRouteDTO: null, medicationFrequencyUnitDTO: NONE, medicationDurationUnitDTO: NONE },
    ['Zinc', 'Twice', 'for 5', 'In water'],
  ],
  ['nothing but an id', { id: 1 }, ['', '', '', '']],
])('the visit report has the right words for a prescription with %s', (_, prescription, cells) =>
  expect(cellsOf(prescription)).toEqual(cells),
);

test('a missing Arabic name falls back to the English one', () => {
  expect(wordsOf(other, true)).toMatchObject({
    medication: 'Zinc',
    frequency: 'Twice',
    durationUnit: 'أيام',
  });
});

const BLANK = { otherMedicationName: ' ', otherRouteName: ' ' };
test.each<[string, AppointmentPrescription, (string | undefined)[], string[]]>([
  ['typed names in place of "Other"', other, ['Zinc', 'In water'], []],
  [
    '"Other", which needs a name',
    { ...other, appointmentPrescriptionMeta: BLANK },
    ['Other', 'أخرى'],
    Object.keys(BLANK),
  ],
  [
    'the typed name of a route that the server left out, which must be chosen again',
    { ...other, medicationRouteDTO: null },
    ['Zinc', 'In water'],
    ['route'],
  ],
])('the form opens with %s', (_, item, names, missing) => {
  const values = valuesOf(item);
  expect([values.medicineName?.name, values.route?.name]).toEqual(names);
  expect(Object.entries(errorsOf(values)).flatMap(([name, error]) => (error ? name : []))).toEqual(missing);
});

test('a form sends all that it holds, also the typed names whose fields are hidden', () => {
  expect(requestOf(valuesOf(listed), 12)).toEqual({
    appointmentDTO: { appointmentId: 12 },
    medicationBrandDTO: { id: 2 },
    medicationRouteDTO: { id: 2 },
    medicationFrequencyDTO: { id: 2 },
    medicationFrequencyUnitDTO: { id: 3 },
    medicationDurationDTO: { id: 4 },
    medicationDurationUnitDTO: { id: 5 },
    appointmentPrescriptionMeta: { otherMedicationName: 'Zinc', otherRouteName: 'In water' },
    note: 'After meals',
    prescriptionId: null,
  });
});

test('the report names the person who was seen, not the one who booked, and guesses no gender', () => {
  const patient = { firstName: 'Amal', dateOfBirth: '01-02-1990', bloodGroup: 'O-positive' } as const;
  expect(personOf({ appointmentId: 1, patient, patientMeta: {} })).toEqual({
    name: 'Amal',
    gender: '',
    dateOfBirth: '01-02-1990',
    bloodGroup: 'O-positive',
  });
  expect(personOf({ appointmentId: 1, patient, patientMeta: { firstName: 'Ali', gender: 'M' } })).toEqual({
    name: 'Ali',
    gender: 'Male',
    dateOfBirth: '',
    bloodGroup: '',
  });
});

test('an unsaved prescription or order is shown on the visit once no form leads to it', () => {
  const begun = (description: string) => ({ value: { description }, over: { description: '' } });
  const drafts = {
    [prescriptionDraftKey(4)]: begun('New'),
    [prescriptionDraftKey(4, 7)]: begun('Stored'),
    [prescriptionDraftKey(4, 8)]: begun('Deleted elsewhere'),
    [prescriptionDraftKey(41)]: begun("Another visit's"),
    [diagnosticDraftKey(4)]: { value: { type: 'MRI', notes: 'Knee' }, over: {} },
  };
  const visit = { appointmentId: 4, appointmentPrescriptionDTO: [other] } as AppointmentDTO;
  const wordsWhen = (canPrescribe: boolean) =>
    untakenOrders(drafts, visit, canPrescribe).map(({ words }) => words);
  expect(wordsWhen(true)).toEqual(['Deleted elsewhere']);
  expect(wordsWhen(false)).toEqual(['New', 'Stored', 'Deleted elsewhere', 'MRI, Knee']);
});
