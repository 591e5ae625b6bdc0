import { useAppSelector } from '@/store/useAppSelector';

/** Whether this write to the profile runs or waits, whichever visit sent it. With an id, only for that record. */
export const useIsWriting = ({ types }: { types: { request: string } }, id?: number) =>
  useAppSelector((state) =>
    state.ProfileWritesReducer.queue.some(
      ({ type, payload }) => type === types.request && (id === undefined || payload === id),
    ),
  );
