import { useAppSelector } from '@/store/useAppSelector';

/**
 * Whether this write to the profile is running or waiting, even if it was sent before the page was left. Pass an
 * `id` only for a deletion, to ask about that one record.
 */
export const useIsWriting = ({ types }: { types: { request: string } }, id?: number) =>
  useAppSelector((state) =>
    state.ProfileWritesReducer.queue.some(
      ({ type, payload }) => type === types.request && (id === undefined || payload === id),
    ),
  );
