/*
 * Checks the order, the filtering and the search of the speciality grid, in English and in Arabic.
 */
import type { SpecialityWithDoctorCount } from '@/records';
import { shownSpecialities } from './shownSpecialities';

// The first case shows a swap, not a shift: Mental Health and Urology trade places, and Oncology
// stays second.
test.each([
  [
    ['Urology', 'Oncology', 'Mental Health', 'Dentistry'],
    '',
    ['Mental Health', 'Oncology', 'Urology', 'Dentistry'],
  ],
  [['طب القلب', 'الصحة النفسية'], '', ['الصحة النفسية', 'طب القلب']],
  [['Urology', null, 'Oncology'], '', ['Urology', 'Oncology']],
  [['Urology', 'Mental Health'], ' mentalHE ', ['Mental Health']],
])('of the specialities %j, a search for %p shows %j', (names, search, shown) => {
  const all = names.map(
    (specialityName) => ({ specialityName, numOfDoctors: 0 }) as SpecialityWithDoctorCount,
  );
  expect(shownSpecialities(all, search).map(({ specialityName }) => specialityName)).toEqual(shown);
  // The swap must happen on a copy, as the caller's list has to keep its order.
  expect(all.map(({ specialityName }) => specialityName)).toEqual(names);
});
