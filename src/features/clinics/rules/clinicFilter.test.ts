/*
 * Checks the narrowing on four clinics, of which the third has no name and the fourth neither name
 * nor address.
 */
import { cityChoicesOf, filterClinics } from './clinicFilter';

const clinics = [
  { id: 1, name: 'AlNoor Clinic', clinicAddress: { city: 'Tripoli' } },
  { id: 2, name: 'Al Noor Centre', clinicAddress: { city: 'Derna' } },
  { id: 3, name: null, clinicAddress: { city: 'Tripoli' } },
  { id: 4 },
];

test('each city is offered once, and a clinic without one adds none', () => {
  expect(cityChoicesOf(clinics).map(({ name }) => name)).toEqual(['All locations', 'Tripoli', 'Derna']);
});

// Case and spaces do not count: "al NOOR " finds both "AlNoor Clinic" and "Al Noor Centre".
test.each([
  ['All locations', '', [1, 2, 3, 4]],
  ['All locations', 'al NOOR ', [1, 2]],
  ['Tripoli', '', [1, 3]],
  ['Tripoli', 'noor', [1]],
])('a search in %s for "%s" finds the clinics %j', (location, search, ids) => {
  expect(filterClinics(clinics, { location, search }).map(({ id }) => id)).toEqual(ids);
});
