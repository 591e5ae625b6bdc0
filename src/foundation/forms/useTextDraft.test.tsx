import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { typedIn } from './DraftsReducer';
import { useTextDraft } from './useTextDraft';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a draft is no change any more once its text is stored, even if the app never heard that it was saved', () => {
  const open = (stored: string) => renderHook(() => useTextDraft('complaint', stored), { wrapper });
  const visit = open('A cough');
  act(() => visit.result.current.type('A cough and fever'));
  visit.unmount();
  expect(open('A cough').result.current).toMatchObject({ text: 'A cough and fever', isTyped: true });
  expect(open('A cough and fever').result.current).toMatchObject({ isTyped: false, isHeld: false });
  expect(typedIn(store.getState().DraftsReducer)).toEqual([]);
});
