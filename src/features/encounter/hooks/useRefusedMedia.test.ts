/*
 * Checks when `useRefusedMedia` speaks up, with the phone's answers held back until the test gives
 * them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { alert } from '@/platform/alert';
import { isRefused } from '@/platform/callPermissions';
import { useRefusedMedia } from './useRefusedMedia';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/callPermissions', () => ({ isRefused: jest.fn() }));

test('the user is told once that the camera is refused, and never after the call', async () => {
  let answer = (_refused: boolean) => {};
  // Each question replaces `answer`. The camera is asked about only after the microphone's answer,
  // which is why `answerBoth` answers twice, one after the other.
  jest.mocked(isRefused).mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const { rerender } = renderHook(useRefusedMedia, { initialProps: true });
  const answerOne = () => act(async () => answer(true));
  async function answerBoth() {
    await answerOne();
    await answerOne();
  }

  // The call ends while the first question is still open, so the late answers must stay silent.
  rerender(false);
  await answerBoth();
  expect(alert).not.toHaveBeenCalled();

  for (const isMeeting of [true, false, true]) {
    rerender(isMeeting);
    await answerBoth();
  }
  expect(alert).toHaveBeenCalledTimes(1);
});
