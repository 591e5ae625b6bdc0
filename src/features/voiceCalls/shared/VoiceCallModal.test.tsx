import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { t } from '@/foundation/i18n';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { voiceLine } from '@/platform/voiceLine';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { VoiceCallModal } from './VoiceCallModal';

jest.mock('@/platform/voiceLine', () => ({ voiceLine: { call: jest.fn() } }));

test('two taps place one call, to the number in plain digits, which ends when the dialog is hidden', async () => {
  await sessionToken.set('token');
  fakeServer(() => json({ id: 7, sipServer: 'lent.test' }));
  const terminate = jest.fn();
  const place = jest.mocked(voiceLine.call).mockReturnValue({ terminate, setMuted() {} });
  const store = createStore();
  const modal = (visible: boolean) => (
    <Provider store={store}>
      <VoiceCallModal visible={visible} onHide={() => {}} phone="+218 ٩١ ٢٣٤ ٥٦٧٨" setPhone={() => {}} />
    </Provider>
  );
  const { rerender } = render(modal(true));
  await act(settle);

  const button = screen.getByRole('button', { name: t('AppointmentsScreen:call') });
  fireEvent.press(button);
  fireEvent.press(button);
  await act(settle);
  expect(place.mock.calls.map(([target]) => target)).toEqual(['sip:0912345678@lent.test']);

  rerender(modal(false));
  expect(terminate).toHaveBeenCalledTimes(1);
  await act(settle);
});
