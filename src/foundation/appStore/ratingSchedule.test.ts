import { isRatingDue, noteRated, postponeRating } from './ratingSchedule';

const DAY = 24 * 60 * 60 * 1000;

afterEach(() => jest.useRealTimers());

test.each([
  { answer: 'none', give: () => {}, days: 5 },
  { answer: 'later', give: postponeRating, days: 5 },
  { answer: 'yes', give: noteRated, days: 20 },
])(
  'the user is asked for a review at once, and again $days days after the answer "$answer"',
  async ({ give, days }) => {
    jest.useFakeTimers({ now: Date.UTC(2030, 4, 10) });
    expect(await isRatingDue()).toBe(true);
    give();
    await jest.advanceTimersByTimeAsync(days * DAY - 1);
    expect(await isRatingDue()).toBe(false);
    jest.advanceTimersByTime(1);
    expect([await isRatingDue(), await isRatingDue()]).toEqual([true, true]);
  },
);
