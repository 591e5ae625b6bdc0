import type { InstantDoctor } from '@/records';
import { canBeJoined, matchingDoctors, NO_FILTERS } from './instantDoctors';

const doctor = (firstName: string, lastName: string | null, more: object = {}) =>
  ({ fee: 0, doctorDTO: { id: 1, firstName, lastName, ...more } }) as InstantDoctor;
const doctors = [
  doctor('Leila', 'Chebbi', { gender: 'F', avgRating: 0 }),
  doctor('Omar', 'El Fitouri', { gender: 'M', avgRating: 4.5 }),
  doctor('هناء', null, { gender: 'F', avgRating: 3 }),
];

test.each([
  [{}, ['Leila', 'Omar', 'هناء']],
  [{ search: '  ' }, ['Leila', 'Omar', 'هناء']],
  [{ search: 'omar elf' }, ['Omar']],
  [{ search: 'هنا' }, ['هناء']],
  [{ search: 'null' }, []],
  [{ gender: 'F' }, ['Leila', 'هناء']],
  // A doctor who has not been rated shows five stars.
  [{ rating: 5 }, ['Leila']],
  [{ rating: 4, gender: 'M' }, ['Omar']],
] as const)('the list narrowed by %j shows %j', (filters, names) => {
  const found = matchingDoctors(doctors, { ...NO_FILTERS, ...filters });
  expect(found.map(({ doctorDTO }) => doctorDTO.firstName)).toEqual(names);
});

test.each([
  [{ recentAvailability: '{}', fee: 0 }, true],
  [{ recentAvailability: '{}', fee: null }, false],
  [{ recentAvailability: 'null', fee: 15 }, false],
  [{ recentAvailability: '', fee: 15 }, false],
])('whether a doctor with %j can be joined: %s', (record, joinable) =>
  expect(canBeJoined(record as unknown as InstantDoctor)).toBe(joinable),
);
