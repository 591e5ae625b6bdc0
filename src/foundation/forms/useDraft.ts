import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { keepDraft, savingKeyOf, type Drafts } from './DraftsReducer';

interface WithDrafts {
  DraftsReducer: Drafts;
}

/**
 * A value that somebody is changing, and the one that stood there when he began. If the server no longer holds
 * the latter, somebody else has changed it too.
 */
export interface Edited<Value, Over = Value> {
  value: Value;
  over: Over;
}

type Change<Value> = Value | undefined | ((held?: Value) => Value | undefined);

/**
 * Like `useState`, for what a person types. Under a key it outlives its page, until it is set to undefined. Never
 * give a key to a password, a code or a card. Without a key it ends with the page.
 *
 * For changes to a stored record, `lastingIn` picks what outlives the page. The rest would come back one day and
 * undo somebody else's correction.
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
    // A draft that is being saved stays whole: `useWrite` removes it after a success.
    if (!held || !lastingIn || drafts[savingKeyOf(key)] || (isFoundOnly && held !== found)) return;
    const value = lastingIn(held);
    if (value !== held) store.dispatch(keepDraft({ key, value }));
  });
  useLayoutEffect(() => () => leaveLasting(), []);
  // If the system ended the app, what must not outlive the page is still in the draft. So we remove it now.
  const isOfStored = !!lastingIn;
  useLayoutEffect(() => leaveLasting(true), [isOfStored]);
  return [key ? (kept as Value | undefined) : own, keep];
}
