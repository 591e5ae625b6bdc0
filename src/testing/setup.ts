/*
 * Replaces the platform modules with fakes and empties both storages before each test, so no
 * stored value passes to the next.
 */
import { memoryStorage } from './memoryStorage';

process.env.EXPO_PUBLIC_BASE_URL = 'https://api.test';

/**
 * Jest lifts `jest.mock` above other code and lets its factories use outer variables only if their
 * names begin with `mock`.
 */
const mockStorage = memoryStorage();
const mockSecureStorage = memoryStorage();

jest.mock('@/platform/storage', () => ({ storage: mockStorage }));
jest.mock('@/platform/secureStorage', () => ({ secureStorage: mockSecureStorage }));
jest.mock('@/platform/push', () => ({
  push: {
    getToken: jest.fn(async () => 'push-token'),
    getServiceToken: jest.fn(async () => 'push-token'),
    renewToken: jest.fn(async () => {}),
    onTokenRefresh: jest.fn(() => () => {}),
  },
}));
jest.mock('@/platform/vector', () => ({ VectorMarkup: () => null, VectorFile: () => null }));

beforeEach(() => {
  mockStorage.clear();
  mockSecureStorage.clear();
});
