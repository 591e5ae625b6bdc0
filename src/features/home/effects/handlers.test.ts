import { patientProfileUpdate } from '@/features/profiles/state/patientProfileUpdate';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { PatientProfile, Profile } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { affiliateEvent } from '../fixedNames/operations';
import { targetGroupOf } from '../rules/audience';
import { banners, offers } from '../state/banners';

const newborn = targetGroupOf({ gender: 'F' } as Profile, 'ROLE_PATIENT', 0);
const doctor = targetGroupOf({ specialities: [{ specialityId: 7, isPrimary: 1 }] } as Profile, 'ROLE_DOCTOR');

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
});

test.each([
  [
    banners.request(newborn),
    /\?gender=female&age=0&userType=patients&locale=en&testBanner=\w+&bannerType=generic$/,
    undefined,
  ],
  [
    offers.request(doctor),
    /\?gender=male&specialityId=7&userType=doctors&testBanner=\w+&bannerType=offer$/,
    undefined,
  ],
  [
    affiliateEvent.request({ code: 'a&b', eventType: 'open' }),
    /\/events\?code=a%26b&eventType=open&platform=2$/,
    'Bearer token',
  ],
])('the request for %j has the right query and authorization', async (action, address, authorization) => {
  const requests = fakeServer(() => json({}));
  createStore().dispatch(action);
  await settle();
  expect(requests.map(({ url, headers }) => [url, headers.Authorization])).toEqual([
    [expect.stringMatching(address), authorization],
  ]);
});

test('banners stay while they are read again, and are removed after a failure or an answer without any', async () => {
  const store = createStore();
  const held = () => store.getState().BannersReducer;
  for (const [answer, status] of [
    [json({}, 500), 'failed'],
    [json({}), 'answered'],
  ] as const) {
    fakeServer(() => json({ content: [{ bannerId: 1 }, null] }));
    store.dispatch(banners.request(newborn));
    await settle();
    fakeServer(() => answer);
    store.dispatch(banners.request(doctor));
    expect(held()).toMatchObject({
      allBanners: [{ bannerId: 1 }],
      allBannersProgress: { status: 'loading' },
    });
    await settle();
    expect(held()).toMatchObject({ allBanners: [], allBannersProgress: { status } });
  }
});

test('the notifications are due to be read again after the profile was saved', async () => {
  const store = createStore();
  store.dispatch(patientProfileUpdate.success({} as PatientProfile));
  await settle();
  expect(store.getState().AllNotificationReducer.allNotificationsProgress.outdated).toBe('due');
});
