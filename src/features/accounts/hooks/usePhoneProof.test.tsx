import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { showToast } from '@/foundation/toast/toastState';
import { t } from '@/foundation/i18n';
import { phoneProof } from '@/platform/phoneProof';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { usePhoneProof } from './usePhoneProof';

jest.mock('@/foundation/toast/toastState', () => ({ showToast: jest.fn(), hideErrorToast: jest.fn() }));
jest.mock('@/platform/phoneProof', () => ({ phoneProof: { sendCode: jest.fn(), signOut: jest.fn() } }));

const NUMBER = '+218912345678';
const sendCode = jest.mocked(phoneProof.sendCode);
const confirm = jest.fn();
const callbacks = { onRefused: jest.fn(), onProved: jest.fn() };

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function mount(purpose: 'changeOfNumber' | 'recovery' = 'changeOfNumber', store = createStore()) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, unmount } = renderHook(() => usePhoneProof({ purpose, ...callbacks }), { wrapper });
  async function step(deed: (proof: typeof result.current) => unknown) {
    act(() => void deed(result.current));
    await pass(0);
  }
  return { result, unmount, step };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  fakeServer(() => json({ phoneNumberUniqueness: true }));
  sendCode.mockResolvedValue({ confirm });
  confirm.mockResolvedValue('token');
});
afterEach(() => jest.useRealTimers());

test.each([
  ['an error status', () => json({ phoneNumberUniqueness: false, message: 'SQL [n/a]' }, 400)],
  ['an answer that is no record', () => json('OK')],
])('a check of the number that ends with %s sends no code and unlocks the form', async (_, answer) => {
  fakeServer(answer);
  const { result, step } = mount('recovery');
  await step((proof) => proof.start(NUMBER));

  expect(showToast).toHaveBeenCalledWith('error', t('Generic:error'), { ofElsewhere: false });
  expect(sendCode).not.toHaveBeenCalled();
  expect(callbacks.onRefused).not.toHaveBeenCalled();
  expect(result.current.isBusy).toBe(false);
});

test('a number counts as taken if the server does not say that it is free', async () => {
  fakeServer(() => json({}));
  for (const purpose of ['recovery', 'changeOfNumber'] as const)
    await mount(purpose).step((proof) => proof.start(NUMBER));
  expect(sendCode).toHaveBeenCalledTimes(1);
  expect(callbacks.onRefused.mock.calls).toEqual([[t('registerScreen:existPhone')]]);
});

test("a screen does not act on the answer to another screen's check of a number", async () => {
  fakeServer((_, { body }) =>
    String(body).includes(NUMBER) ? new Promise(() => {}) : json({ phoneNumberUniqueness: true }),
  );
  const store = createStore();
  const [beneath, above] = [mount('changeOfNumber', store), mount('changeOfNumber', store)];
  await beneath.step((proof) => proof.start(NUMBER));
  await above.step((proof) => proof.start('+218920000000'));

  expect(sendCode.mock.calls).toEqual([['+218920000000']]);
  expect(beneath.result.current).toMatchObject({ isBusy: true, isOnCodeStep: false });
});

test('another SMS is offered one second after the countdown has ended, and starts a shorter countdown', async () => {
  const { result, step } = mount();
  await step((proof) => proof.start(NUMBER));
  expect(result.current).toMatchObject({ timer: 100, canResendCode: false });
  await pass(100_000);
  expect(result.current).toMatchObject({ timer: 0, canResendCode: false });
  await pass(1000);
  expect(result.current.canResendCode).toBe(true);

  await step((proof) => proof.resendCode());
  expect(result.current).toMatchObject({ timer: 59, canResendCode: false });
});

test('a number gets one SMS and one confirmation, and its token never serves another number', async () => {
  const { result, step } = mount();
  const prove = async (phoneNumber: string) => {
    await step((proof) => proof.start(phoneNumber));
    await step((proof) => proof.setCode('123456'));
    await step((proof) => proof.handleVerifyCode());
    await step((proof) => proof.setIsOnCodeStep(false));
  };
  await prove(NUMBER);
  await prove(NUMBER);
  expect([sendCode.mock.calls.length, confirm.mock.calls.length]).toEqual([1, 1]);

  confirm.mockResolvedValue(null);
  await prove('+218920000000');
  expect(result.current.codeError).toBe(t('OnboardingWizard:invalidCode'));
  expect(callbacks.onProved.mock.calls).toEqual(Array(2).fill([{ phoneNumber: NUMBER, token: 'token' }]));
});

test('a number that the phone has proved by itself needs no code', async () => {
  sendCode.mockResolvedValue({ confirm, token: 'unasked' });
  const { result, step } = mount();
  await step((proof) => proof.start(NUMBER));

  expect(callbacks.onProved.mock.calls).toEqual([[{ phoneNumber: NUMBER, token: 'unasked' }]]);
  expect(result.current).toMatchObject({ isBusy: false, isOnCodeStep: false });
  expect(showToast).not.toHaveBeenCalled();
});

test('a code that is confirmed only after the page was left proves nothing, and its session is ended', async () => {
  confirm.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 500, 'token')));
  const { step, unmount } = mount();
  await step((proof) => proof.start(NUMBER));
  await step((proof) => proof.setCode('123456'));
  await step((proof) => proof.handleVerifyCode());
  unmount();
  expect(phoneProof.signOut).toHaveBeenCalledTimes(1);

  await pass(500);
  expect(phoneProof.signOut).toHaveBeenCalledTimes(2);
  expect(callbacks.onProved).not.toHaveBeenCalled();
});
