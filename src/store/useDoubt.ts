import type { About, OnceOnly } from '@/foundation/request';
import { useAppSelector } from './useAppSelector';

/** The state of a write that must not happen twice, such as a payment, for as long as its outcome is open. */
export function useDoubt<Request>(write: Pick<OnceOnly<Request, unknown>, 'doubtIn'>, about?: About) {
  const doubt = useAppSelector((state) => write.doubtIn(state, about));
  const lastTry = doubt?.tries.at(-1);
  return {
    status: doubt?.status,
    lastTry,
    /** A request that only looks on the server whether an earlier try has succeeded. It repeats none. */
    check: lastTry && { ...lastTry.request, checkOnly: true },
  };
}
