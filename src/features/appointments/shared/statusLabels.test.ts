/*
 * Checks the label, colour and calendar label of a status in English, and that labels follow the
 * language.
 */
import { setLocale } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import {
  getAppointmentStatus,
  getAppointmentStatusColor,
  getAppointmentStatusForCalendar,
} from './statusLabels';

beforeEach(() => setLocale('en'));

// The calendar knows no synonyms, so 8 is 'Not Conducted' in the first reader but 'Referred' in
// the last. The string '1' does not match the number 1.
test.each([
  [1, 'Approved', COLORS.FEEDBACK_POSITIVE, 'Accepted'],
  [4, 'Referred', COLORS.RED, 'Refer'],
  [105, 'Approved', COLORS.FEEDBACK_POSITIVE, 'Approved'],
  [8, 'Not Conducted', COLORS.NOT_CONDUCTED, 'Referred'],
  ['In Review', 'In Review', COLORS.INFO, 'Referred'],
  ['1', '', COLORS.PRIMARY, 'Referred'],
  [null, '', COLORS.PRIMARY, 'Referred'],
])('the appointment status %p has the label %p', (status, ...look) => {
  // Same order as the last three columns of a row, which `look` gathers.
  const readers = [getAppointmentStatus, getAppointmentStatusColor, getAppointmentStatusForCalendar];
  expect(readers.map((read) => read(status))).toEqual(look);
});

test('a label follows a change of language', () => {
  setLocale('ar');
  expect(getAppointmentStatus(0)).toBe('قيد الانتظار');
});
