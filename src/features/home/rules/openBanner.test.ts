import { Linking } from 'react-native';
import type { Banner } from '@/records';
import { openBanner } from './openBanner';

jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));

const LINK = 'https://vireta.example/offer';
const naming = (page: string, more?: Banner): Banner => ({ openMobileApplicationScreen: page, ...more });

test.each<[reader: 'patient' | 'doctor', Banner, unknown[][]]>([
  ['patient', naming('Wallet', { externalLink: LINK, searchByDoctorName: 'Omar' }), [['Wallet']]],
  ['patient', naming('ChangePassword', { specialityId: 3 }), [['ChangePassword', { specialityId: 3 }]]],
  [
    'patient',
    naming('DoctorsListing', { specialityId: 3, searchByDoctorName: 'Omar' }),
    [['DoctorsListing', { searchByDoctorName: 'Omar' }]],
  ],
  ['patient', naming('DoctorsListing', { specialityId: 0 }), [['DoctorsListing']]],
  [
    'patient',
    naming('MentalHealthScreen', { specialityId: 2 }),
    [['MentalHealthScreen', { specialityId: 2 }]],
  ],
  ['patient', naming('MentalHealthScreen', { externalLink: LINK }), [[LINK]]],
  ['patient', naming('Encounter', { externalLink: LINK }), [[LINK]]],
  ['patient', naming('Nowhere', { externalLink: 'http://clinic.example' }), [['http://clinic.example']]],
  ['doctor', naming('Records', { externalLink: LINK }), [[LINK]]],
  ['doctor', naming('Availability'), [['Calendar', { screen: 'Availability' }]]],
  ['patient', { externalLink: 'tel:+218910000001' }, []],
])('for a %s the banner %j opens %j', (reader, banner, expected) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  openBanner(banner, { navigate: open as never }, reader === 'patient');
  expect(open.mock.calls).toEqual(expected);
});
