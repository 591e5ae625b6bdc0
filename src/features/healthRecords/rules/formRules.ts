import { isEndDateGreaterThenStartDate, toServerFormatDateOnly } from '@/foundation/format/DateUtils';
import { required } from '@/foundation/forms/required';
import { t } from '@/foundation/i18n';
import type { ServerDate } from '@/records';
import type { FormFiles } from '../state/types';

/** The date that the form of a new record starts with. Only a new medication starts with today. */
export const FIRST_DAY = '01-01-2000';

/** Asks for at least one file. A list that cannot be read (undefined) passes, since its files still exist. */
export const requiredFiles = (files: FormFiles) => required(!files || files.length > 0);

/** A stored day, or "" when it is missing or unreadable. */
export const dayIn = (stored: ServerDate | null | undefined) => toServerFormatDateOnly(stored);

export interface Period {
  startDate: ServerDate;
  /** Not sent while "on-going" is ticked, but kept in case the tick is removed. */
  endDate: ServerDate;
  isOnGoing: boolean;
}

export const periodOf = ({
  startDate,
  endDate,
}: Partial<Record<'startDate' | 'endDate', ServerDate | null>>): Period => ({
  startDate: dayIn(startDate),
  endDate: dayIn(endDate),
  isOnGoing: endDate == null,
});

export function periodErrors({ startDate, endDate, isOnGoing }: Period) {
  function endError() {
    if (!endDate) return required(endDate);
    return startDate && !isEndDateGreaterThenStartDate(startDate, endDate)
      ? t('healthRecords:greaterError')
      : '';
  }
  return { startDate: required(startDate), endDate: isOnGoing ? '' : endError() };
}

export const periodBody = ({ startDate, endDate, isOnGoing }: Period) => ({
  startDate,
  endDate: isOnGoing ? null : endDate,
});
