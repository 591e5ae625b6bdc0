import type { About, OnceOnly } from '@/foundation/request';
import { useAppSelector } from './useAppSelector';

/** What is still unsettled of a write that must not happen twice, whichever screen sent it. */
export function useDoubt<Request>(write: Pick<OnceOnly<Request, unknown>, 'doubtIn'>, about?: About) {
  const doubt = useAppSelector((state) => write.doubtIn(state, about));
  const lastTry = doubt?.tries.at(-1);
  return {
    status: doubt?.status,
    lastTry,
    /** Sending this looks for the unanswered tries, and changes nothing on the server. */
    check: lastTry && { ...lastTry.request, checkOnly: true },
  };
}
