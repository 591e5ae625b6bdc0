import { alert } from '@/platform/alert';
import { latestStoreVersion } from '@/platform/storeVersion';
import { BuildConfig } from '../config/BuildConfig';
import { checkStoreVersion } from './checkStoreVersion';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/device', () => ({ device: { appVersion: '1.4.2' } }));
jest.mock('@/platform/storeVersion', () => ({ latestStoreVersion: jest.fn() }));

test.each([
  ['Production', '1.10.0', 1],
  ['Production', '1.4.2.1', 1],
  ['Production', '1.4.2', 0],
  ['Production', '1.3.11', 0],
  ['Production', 'Varies with device', 0],
  ['Production', new Error('offline'), 0],
  ['Development', '2.0.0', 0],
])('a %s build of 1.4.2 with %s in the store alerts %i times', async (environment, latest, alerts) => {
  BuildConfig.environment = environment;
  jest
    .mocked(latestStoreVersion)
    .mockImplementation(async () => (latest instanceof Error ? Promise.reject(latest) : latest));
  await checkStoreVersion();
  expect(alert).toHaveBeenCalledTimes(alerts);
});
