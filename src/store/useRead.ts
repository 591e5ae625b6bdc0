import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useReducer, useRef } from 'react';
import { shallowEqual, useDispatch, useStore } from 'react-redux';
import type { Held, Read } from '@/foundation/request';
import type { RootState } from './rootReducer';
import { useAppSelector } from './useAppSelector';

/** Given in place of a payload as long as there is nothing to ask for. */
export const notYet = Symbol('not yet');

export interface ReadOptions {
  /**
   * When to ask the server. "opened": once for each visit. "focused": also at each return to the screen.
   * "missing": only if no answer is held.
   */
  when?: 'opened' | 'focused' | 'missing';
  /** Asks again whenever this value changes, even if an answer is held. */
  againAt?: unknown;
}

export interface Reading<Data> extends Omit<Held<Data>, 'isDue'> {
  reload: () => void;
}

const NOTHING: Held<never> = { data: null, loading: false, failed: false, outdated: false, isDue: false };

/**
 * Reads the record that `payload` asks for, and never shows another one. While the screen is in view, the record
 * is read again when a write has outdated it, or when another screen has read a different one into the slice. So
 * a screen must not read two records of one kind.
 */
export function useRead<Payload, Data, Slice>(
  read: Read<Payload, Data, Slice>,
  slice: (state: RootState) => NoInfer<Slice>,
  payload: NoInfer<Payload> | typeof notYet,
  { when = 'opened', againAt }: ReadOptions = {},
): Reading<Data> {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const heldIn = (state: RootState) => (payload === notYet ? NOTHING : read.held(slice(state), payload));
  const { isDue, ...held } = useAppSelector(heldIn, shallowEqual);
  const ask = (request: typeof payload) =>
    void (request !== notYet && dispatch({ type: read.types.request, payload: request }));

  const isFocused = useIsFocused();
  const about = payload === notYet ? notYet : read.about(payload);
  const seen = useRef<{ about: typeof about; againAt: unknown; isLeft?: boolean }>(undefined);
  // Counted, since a page that is leaving can reset the slice right after we have asked: `isDue` then never seems
  // to change, and we would not ask again.
  const [timesAsked, countAsking] = useReducer((times) => times + 1, 0);
  const askIfDue = useEffectEvent(() => {
    const before = seen.current;
    if (!isFocused) return void (before && when === 'focused' && (before.isLeft = true));
    const isReturn = before?.about === about;
    const isAskedAgain = isReturn && before.againAt !== againAt;
    const isNewVisit = !isReturn || before.isLeft;
    seen.current = { about, againAt };
    // We look into the store itself: another component of the screen may have asked a moment ago.
    const state = store.getState();
    const now = heldIn(state);
    const isHeld = now.loading || (now.data !== null && !now.outdated);
    const wantsFresh = isAskedAgain || (isNewVisit && !(when === 'missing' && isHeld));
    if (!now.isDue && !wantsFresh) return;
    const keepsPlace = isReturn && now.data !== null && payload !== notYet;
    ask((keepsPlace && read.again?.(slice(state), payload)) || payload);
    countAsking();
  });
  // We ask before the first paint, which would otherwise show the failure of an earlier visit.
  useLayoutEffect(() => askIfDue(), [isFocused, about, againAt, isDue, timesAsked]);

  return { ...held, reload: () => ask(payload) };
}
