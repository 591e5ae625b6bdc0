import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { keepDraft, savingKeyOf, type Drafts } from './DraftsReducer';

interface WithDrafts {
  DraftsReducer: Drafts;
}

/** What somebody is changing, and what stood there when he began: only so can a change made elsewhere be told. */
export interface Edited<Value, Over = Value> {
  value: Value;
  over: Over;
}

type Change<Value> = Value | undefined | ((held?: Value) => Value | undefined);

/**
 * Like `useState`, for what a person types: under a key it outlives its page until it is set to undefined. Never
 * give one to a password, a code or a card. Without a key it lives and ends with the page.
 *
 * Where a stored record is changed, `lastingIn` says what of it outlives the page. The rest would come back one day over
 * somebody's correction.
 */
export function useDraft<Value>(
  key?: string,
  lastingIn?: (held: Value) => Value | undefined,
): [Value | undefined, (change: Change<Value>) => void] {
  const store = useStore<WithDrafts>();
  const kept = useSelector((state: WithDrafts) => (key ? state.DraftsReducer[key] : undefined));
  const [own, setOwn] = useState<Value>();
  const keep = useCallback(
    (change: Change<Value>) => {
      if (!key) return setOwn(change);
      const held = store.getState().DraftsReducer[key] as Value | undefined;
      const value = typeof change === 'function' ? (change as (held?: Value) => Value)(held) : change;
      store.dispatch(keepDraft({ key, value }));
    },
    [key, store],
  );

  const [found] = useState(kept);
  const leaveLasting = useEffectEvent((isFoundOnly = false) => {
    const drafts = store.getState().DraftsReducer;
    const held = key && (drafts[key] as Value | undefined);
    // What is being saved goes with its success.
    if (!held || !lastingIn || drafts[savingKeyOf(key)] || (isFoundOnly && held !== found)) return;
    const value = lastingIn(held);
    if (value !== held) store.dispatch(keepDraft({ key, value }));
  });
  useLayoutEffect(() => () => leaveLasting(), []);
  // A page that the system has ended could not clear up.
  const isOfStored = !!lastingIn;
  useLayoutEffect(() => leaveLasting(true), [isOfStored]);
  return [key ? (kept as Value | undefined) : own, keep];
}
