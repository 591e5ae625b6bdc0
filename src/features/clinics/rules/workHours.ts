/*
 * Turns a clinic's work hours into rows of day and hours for display, leaving out empty and
 * disabled entries.
 */
import { convertToLocalOnlyServerTime, convertToLocalOnlyServerTimeAr } from '@/foundation/format/DateUtils';
import { isRTL } from '@/foundation/i18n';
import type { ClinicWorkHours } from '@/records';

/**
 * The keys must match the day names in the records; another spelling gives an empty day in Arabic.
 */
const ARABIC_DAYS: Record<string, string> = {
  Monday: 'الإثنين',
  Tuesday: 'الثلاثاء',
  Wednesday: 'الإربعاء',
  Thursday: 'الخميس',
  Friday: 'الجمعة',
  Saturday: 'السبت',
  Sunday: 'الأحد',
};

/** The days on which a clinic opens, with their hours in the phone's time. */
export function openDays(workHours: ClinicWorkHours[]) {
  const time = isRTL ? convertToLocalOnlyServerTimeAr : convertToLocalOnlyServerTime;
  // If one converted time is empty, the other stands alone without the dash.
  return workHours
    .filter((entry) => entry && !entry.disabled)
    .map(({ day, startTime, endTime }) => ({
      day: (isRTL ? ARABIC_DAYS[day] : day) ?? '',
      hours: [time(startTime), time(endTime)].filter(Boolean).join(' - '),
    }));
}
