import { Linking } from 'react-native';
import type { Banner } from '@/records';
import { openBanner } from './openBanner';

jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));

const LINK = 'https://vireta.example/offer';
const naming = (page: string, more?: Banner): Banner => ({ openMobileApplicationScreen: page, ...more });

test.each<[Banner, unknown[][]]>([
  [naming('Wallet', { externalLink: LINK, searchByDoctorName: 'Omar' }), [['Wallet']]],
  [naming('DoctorsListing', { specialityId: 3 }), [['DoctorsListing', { specialityId: 3 }]]],
  [
    naming('DoctorsListing', { specialityId: 3, searchByDoctorName: 'Omar' }),
    [['DoctorsListing', { searchByDoctorName: 'Omar' }]],
  ],
  [naming('DoctorsListing', { specialityId: 0 }), []],
  [naming('Encounter', { externalLink: LINK }), [[LINK]]],
  [{ externalLink: 'tel:+218910000001' }, []],
])('%j opens %j', (banner, expected) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  openBanner(banner, { navigate: open as never });
  expect(open.mock.calls).toEqual(expected);
});
