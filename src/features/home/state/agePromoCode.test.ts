import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { storedPromoCode } from '@/foundation/storage/storedPromoCode';
import { agePromoCode } from './agePromoCode';

afterEach(() => jest.useRealTimers());

test.each([
  { away: 3600, inFront: 0, left: 'SPRING' },
  { away: 3601, inFront: 0, left: '' },
  { away: 10, inFront: 7200, left: 'SPRING' },
])(
  'after $away s in the background and $inFront s in the foreground the code is "$left"',
  async ({ away, inFront, left }) => {
    jest.useFakeTimers({ now: Date.UTC(2030, 4, 10) });
    await deviceStorage.set('promo', '"SPRING"');
    await agePromoCode('background');
    for (const seconds of [away, inFront]) {
      jest.advanceTimersByTime(seconds * 1000);
      await agePromoCode('inactive');
      await agePromoCode('active');
    }
    expect(await storedPromoCode()).toBe(left);
  },
);
