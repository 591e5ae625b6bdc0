/*
 * Tests the dialog from the tap on the call button to the phone library, which is mocked along
 * with the toast. The store is real and the fake server lends the line. Since no call really runs,
 * the second test plays the library's part and invokes the failure callback itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { t } from '@/foundation/i18n';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { showToast } from '@/foundation/toast/toastState';
import { voiceLine } from '@/platform/voiceLine';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { VoiceCallModal } from './VoiceCallModal';

jest.mock('@/platform/voiceLine', () => ({ voiceLine: { call: jest.fn() } }));
// The rest of the toast module stays real, as other code may need it.
jest.mock('@/foundation/toast/toastState', () => ({
  ...jest.requireActual('@/foundation/toast/toastState'),
  showToast: jest.fn(),
}));

const terminate = jest.fn();
const place = jest.mocked(voiceLine.call).mockReturnValue({ terminate, setMuted() {} });
const callButton = () => screen.getByRole('button', { name: t('AppointmentsScreen:call') });

/**
 * Waits until the line is lent, because the call button is disabled while it loads.
 */
async function openModal() {
  await sessionToken.set('token');
  fakeServer(() => json({ id: 7, sipServer: 'lent.test' }));
  const store = createStore();
  const modal = (visible: boolean) => (
    <Provider store={store}>
      <VoiceCallModal visible={visible} onHide={() => {}} phone="+218 ٩١ ٢٣٤ ٥٦٧٨" setPhone={() => {}} />
    </Provider>
  );
  const { rerender } = render(modal(true));
  await act(settle);
  return { hide: () => rerender(modal(false)) };
}

test('two taps place one call, to the number in plain digits, which ends when the dialog is hidden', async () => {
  const { hide } = await openModal();

  fireEvent.press(callButton());
  // Comes before the number of the first tap is worked out, so both taps reach `dial`.
  fireEvent.press(callButton());
  await act(settle);
  // The Arabic digits read 91 234 5678; the country code goes and a leading zero comes.
  expect(place.mock.calls.map(([target]) => target)).toEqual(['sip:0912345678@lent.test']);

  hide();
  expect(terminate).toHaveBeenCalledTimes(1);
  await act(settle);
});

test('"Call Declined!" comes alone if the patient declined, and with an error if the call could not be made', async () => {
  await openModal();
  for (const [cause, toasts] of [
    ['Rejected', 0],
    ['Connection Error', 1],
  ] as const) {
    // Works the second time only because the failure before it released the call.
    fireEvent.press(callButton());
    await act(settle);
    act(() => place.mock.lastCall![1].onFailed(cause));
    expect(screen.getByText(t('voiceCall:failed'))).toBeOnTheScreen();
    // Counts over the whole loop: none after the first cause, one after the second.
    expect(showToast).toHaveBeenCalledTimes(toasts);
  }
  await act(settle);
});
