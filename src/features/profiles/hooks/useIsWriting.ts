import { useAppSelector } from '@/store/useAppSelector';

/**
 * Whether this write to the profile runs or waits, even if it was sent before the page was left. `id` limits it to
 * one record.
 */
export const useIsWriting = ({ types }: { types: { request: string } }, id?: number) =>
  useAppSelector((state) =>
    state.ProfileWritesReducer.queue.some(
      ({ type, payload }) => type === types.request && (id === undefined || payload === id),
    ),
  );
