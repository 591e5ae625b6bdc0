import type { DoctorSpeciality } from '@/records';
import { typedYear, yearBounds, yearError } from './years';

const specialities = [
  { isPrimary: 1, specialityId: 3, primarySpecialityId: null, years: 2000 },
  { isPrimary: 0, specialityId: 301, primarySpecialityId: 3, years: 2012 },
  { isPrimary: 0, specialityId: 302, primarySpecialityId: 3, years: 2005 },
  { isPrimary: 0, specialityId: 303, primarySpecialityId: 3, years: null },
  { isPrimary: 0, specialityId: 401, primarySpecialityId: 4, years: 1990 },
] as DoctorSpeciality[];
const [primary, child, , , orphan] = specialities;
const now = new Date().getFullYear();

test.each([
  [primary, 1950, ''],
  [primary, 1949, 'Please enter a valid year between 1950 to 2005'],
  [primary, 2005, ''],
  [primary, 2006, 'Please enter a valid year between 1950 to 2005'],
  [child, 2000, ''],
  [child, 1999, 'Year should be greater then or equal to 2000'],
  [child, now, ''],
  [child, now + 1, `Please enter a valid year between 2000 to ${now}`],
  [orphan, now + 1, `Please enter a valid year between 1950 to ${now}`],
  [orphan, 1950, ''],
])('the speciality %j with the year %i gets the message "%s"', (holding, year, message) => {
  expect(yearError(String(year), yearBounds({ specialities }, holding!))).toBe(message);
});

test("a year's field takes Latin and Arabic digits and nothing else", () => {
  expect(['٢٠١٠', '2010 ', '', '19a', '-1', '20.1'].map(typedYear)).toEqual([
    '2010',
    '2010',
    '',
    undefined,
    undefined,
    undefined,
  ]);
});
