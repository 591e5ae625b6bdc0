import { t } from '@/foundation/i18n';
import { periodBody, periodErrors, periodOf } from './formRules';

const REQUIRED = t('OnboardingWizard:required');

test.each([
  ['05-03-2020', '05-03-2020', '', ''],
  ['05-03-2020', '04-04-2020', '', ''],
  ['05-03-2020', '06-02-2020', '', t('healthRecords:greaterError')],
  ['05-03-2020', null, '', ''],
  ['05-03-2020', '', '', REQUIRED],
  [null, '05-03-2020', REQUIRED, ''],
  ['2020-03-05', 'soon', REQUIRED, REQUIRED],
])(
  'a stored period from %s to %s has the errors "%s" and "%s"',
  (startDate, endDate, startError, endError) => {
    expect(periodErrors(periodOf({ startDate, endDate }))).toEqual({
      startDate: startError,
      endDate: endError,
    });
  },
);

test('an on-going period is sent without an end, whatever the field for it holds', () => {
  const period = { startDate: '05-03-2020', endDate: '01-01-2001', isOnGoing: true };
  expect(periodErrors(period).endDate).toBe('');
  expect(periodBody(period).endDate).toBeNull();
});
