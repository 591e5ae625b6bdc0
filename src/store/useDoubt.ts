import type { About, OnceOnly } from '@/foundation/request';
import { useAppSelector } from './useAppSelector';

/** The doubt about a write that must not happen twice, whichever screen has sent it. */
export function useDoubt<Request>(write: Pick<OnceOnly<Request, unknown>, 'doubtIn'>, about?: About) {
  const doubt = useAppSelector((state) => write.doubtIn(state, about));
  const lastTry = doubt?.tries.at(-1);
  return {
    status: doubt?.status,
    lastTry,
    /** The request that only looks for the unanswered tries, and does not repeat them. */
    check: lastTry && { ...lastTry.request, checkOnly: true },
  };
}
