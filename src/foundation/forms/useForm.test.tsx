import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { useForm } from './useForm';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('only what differs from its record is an edit, and all else follows the record', () => {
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
