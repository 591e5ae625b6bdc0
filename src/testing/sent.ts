import type { Action } from 'redux';
import type { Outcome, Sender } from '@/foundation/request';

/** Sends a request as a screen does. `ok` is undefined until it has ended, and stays so if its run was dropped. */
export function sent<Data>(store: { dispatch(action: Action): unknown }, action: Action) {
  const request: { ok?: boolean; data?: Data; failure?: unknown } = {};
  const meta: Sender<Data> = { onEnd: (outcome?: Outcome<Data>) => Object.assign(request, outcome) };
  store.dispatch({ ...action, meta } as Action);
  return request;
}
