import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { useForm } from './useForm';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a field is an edit only while it differs from the record, and all other fields follow the record', () => {
  const { result, rerender } = renderHook(
    (record: { name: string; city: string }) => useForm(record, () => ({})),
    {
      initialProps: { name: 'Amal', city: 'Tunis' },
      wrapper,
    },
  );
  const type = (name: 'name' | 'city', value: string) => act(() => result.current.set(name, value));
  type('name', 'Amala');
  type('city', 'Sfax');
  type('name', 'Amal');
  expect(result.current.edits).toEqual({ city: 'Sfax' });
  rerender({ name: 'Amal Ali', city: 'Tripoli' });
  expect(result.current.values).toEqual({ name: 'Amal Ali', city: 'Sfax' });
  expect(result.current.opened).toEqual({ name: 'Amal Ali', city: 'Tunis' });
  type('city', 'Tunis');
  expect(result.current.values.city).toBe('Tripoli');
});

test('a form for a new record outlives its page, but of changes to a stored record only the sentences do', () => {
  const open = (key: string, sentences?: ('note' | 'dose')[]) =>
    renderHook(() => useForm({ note: '', dose: '5' }, () => ({}), {}, key, sentences), { wrapper });
  for (const [key, sentences, left] of [
    ['new', undefined, { note: 'After meals', dose: '10' }],
    ['stored', ['note'], { note: 'After meals' }],
    ['stored, without words', [], undefined],
  ] as const) {
    const visit = open(key, sentences && [...sentences]);
    act(() => visit.result.current.set('note', 'After meals'));
    act(() => visit.result.current.set('dose', '10'));
    visit.unmount();
    expect(open(key, sentences && [...sentences]).result.current.edits).toEqual(left);
  }
});
