import type { About, OnceOnly } from '@/foundation/request';
import { useAppSelector } from './useAppSelector';

/** What is still unsettled of a write that must not happen twice, whichever screen sent it. */
export function useDoubt<Request, Data>(write: OnceOnly<Request, Data>, about?: About) {
  const doubt = useAppSelector((state) => write.doubtIn(state, about));
  const last = doubt?.tries.at(-1)?.request;
  return {
    status: doubt?.status,
    /** Sending this looks for the unanswered tries, and changes nothing on the server. */
    check: last && { ...last, checkOnly: true },
  };
}
