import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import type { Action } from 'redux';

interface Outcome {
  /** The operation's flags in its slice. */
  success: boolean;
  error: boolean;
  /** The operation's toggle creator. */
  toggle: () => Action;
  /** False while the outcome is another screen's: it is then neither handled nor cleared. */
  mine?: boolean;
  onSuccess?: () => void;
  onError?: () => void;
}

/** Hands each outcome of an operation to the screen once, then tells the store that it was seen. */
export function useOutcome({ success, error, toggle, mine = true, onSuccess, onError }: Outcome) {
  const dispatch = useDispatch();
  const take = useEffectEvent(() => {
    // The toggle goes first: it would clear the flags of a request that the callback sends.
    dispatch(toggle());
    (success ? onSuccess : onError)?.();
  });
  useEffect(() => {
    if (mine && (success || error)) take();
  }, [mine, success, error]);
}
