import type { Banner, DoctorProfile } from '@/records';
import { isForDoctor } from './audience';

const specialities = [
  { specialityId: 1, isPrimary: 0 },
  { specialityId: 3, isPrimary: 1 },
];
const libyan = { countryLocated: 'LY', specialities } as DoctorProfile;
const unknown = {} as DoctorProfile;

test.each<[Banner, DoctorProfile, boolean]>([
  [{ country_list: null }, unknown, true],
  [{ country_list: 'EG_LY' }, libyan, true],
  [{ country_list: 'LY_EG' }, libyan, false],
  [{ country_list: 'x_EG', SpecialityId: 3 }, libyan, true],
  [{ SpecialityId: 1, specialityId: 3 }, libyan, false],
  [{}, unknown, false],
])('the banner %j is for the doctor %j: %s', (banner, doctor, expected) => {
  expect(isForDoctor(banner, doctor)).toBe(expected);
});
