import { Linking, Share } from 'react-native';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { openPrivacyPolicy, shareApp } from './menuActions';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

test.each([
  [
    'used is logged',
    async () => ({ action: Share.sharedAction }),
    [['share', { type: 'App Shared', role: 'Doctor' }]],
    [],
  ],
  ['dismissed is not logged', async () => ({ action: Share.dismissedAction }), [], []],
  ['broken is reported in an alert', () => Promise.reject(new Error('No sheet')), [], [['No sheet']]],
])('a share sheet that is %s', async (_, sheet, events, alerts) => {
  jest.spyOn(Share, 'share').mockImplementation(sheet);
  await shareApp('Doctor');
  expect(jest.mocked(logEvent).mock.calls).toEqual(events);
  expect(jest.mocked(alert).mock.calls).toEqual(alerts);
});

test('a privacy page that cannot be opened is named in an alert', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
  await openPrivacyPolicy();
  expect(alert).toHaveBeenCalledWith("Don't know how to open this URL: https://vireta.example/privacy");
});
