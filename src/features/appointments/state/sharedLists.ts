/** The requests and resets that a patient's and a doctor's lists share. */
import { idOf, pagesOf } from './appointmentRequests';

export const todaysList = {
  names: { reset: 'RESET_TODAYS_APPOINTMENTS' },
  run: pagesOf('isTodayAndChatOnly'),
  idOf,
} as const;

export const upcomingList = {
  names: { reset: 'RESET_UPCOMING_APPOINTMENTS' },
  run: pagesOf('isUpcoming'),
  idOf,
} as const;

export const historyList = {
  names: { reset: 'RESET_HISTORY_REDUCER' },
  run: pagesOf('isPrevious'),
  idOf,
} as const;

export const customRangeList = {
  // The time range moves on with the clock, but the list counts as the same one.
  about: () => '',
} as const;
