import { useCallback, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { keepDraft, type Drafts } from './DraftsReducer';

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
 */
export function useDraft<Value>(key?: string): [Value | undefined, (change: Change<Value>) => void] {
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
  return [key ? (kept as Value | undefined) : own, keep];
}
