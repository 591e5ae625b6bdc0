import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Action } from 'redux';
import { failureText } from '@/foundation/api';
import { keepDraft, savingKeyOf, sentKeyOf } from '@/foundation/forms/DraftsReducer';
import { rebased } from '@/foundation/forms/rebased';
import { t } from '@/foundation/i18n';
import { storedMeanwhile, type Outcome, type Sender } from '@/foundation/request';
import { hideErrorToast, showToast } from '@/foundation/toast/toastState';
import type { RootState } from './rootReducer';
import { useAppSelector } from './useAppSelector';

interface Write<Args extends unknown[], Data> {
  request: (...args: Args) => Action;
  /** Only there to type the outcome. */
  success?: (data: Data) => Action;
  toggle: () => Action;
}

export interface WriteListeners<Args, Data> {
  /**
   * The key of the draft that this write saves. A success removes the draft, but for what has been typed since. Only
   * one save of a draft runs at a time, even if the page is left and opened again.
   */
  draftKey?: string;
  /**
   * Tells whether what was typed is stored, and only a later step has failed, such as sending a file. Then
   * the draft is removed when the page closes.
   */
  isStored?: (failure: unknown) => boolean;
  /** The text of the toast after a success. It is shown even if the screen has been left. */
  successText?: string | ((data: Data) => string | undefined);
  /** The toast's text for a failure, instead of that of `failureText`. Undefined means no toast. */
  errorText?: (failure: unknown) => string | undefined;
  /** For a write that the user has not asked for: its failure shows no toast, and an earlier error stays in view. */
  silent?: boolean;
  /** Called with the answer, unless the page is gone by then. */
  onSuccess?: (data: Data, sent: Args) => void;
  /** Takes the failure in place of a toast. If the screen is not in view, there is a toast as well. */
  onError?: (failure: unknown, sent: Args) => void;
  /**
   * Called when nothing was sent, since the text was changed elsewhere after it was opened. Show the writer both
   * versions.
   */
  onChangedMeanwhile?: (stored: never) => void;
}

const isSaving = (state: RootState, draftKey?: string) =>
  !!draftKey && !!state.DraftsReducer[savingKeyOf(draftKey)];

/** Sends one request at a time, and hears the outcome of that very request. `send` is always the same function. */
export function useWrite<Args extends unknown[], Data>(
  { request, toggle }: Write<Args, Data>,
  listeners: WriteListeners<NoInfer<Args>, NoInfer<Data>> = {},
) {
  const store = useStore<RootState>();
  const { dispatch } = store;
  const navigation = use(NavigationContext);
  const [isSending, setBusy] = useState(false);
  const busy = useAppSelector((state) => isSaving(state, listeners.draftKey)) || isSending;
  // Two taps can arrive before the button is drawn disabled.
  const underWay = useRef(false);
  const hasFailed = useRef(false);
  const screen = useRef({ listeners, request, toggle, navigation, isMounted: true });
  useLayoutEffect(() => {
    screen.current = { listeners, request, toggle, navigation, isMounted: true };
    return () => void (screen.current.isMounted = false);
  });

  const storedDraftKey = useRef<string>(undefined);
  useLayoutEffect(
    () => () => {
      if (storedDraftKey.current) dispatch(keepDraft({ key: storedDraftKey.current }));
    },
    [dispatch],
  );

  const send = useCallback(
    (...sent: Args) => {
      const { draftKey: key, silent } = screen.current.listeners;
      if (underWay.current || isSaving(store.getState(), key)) return;
      underWay.current = true;
      setBusy(true);
      // An earlier error, even of another write on this page, must not stand over the success of this one.
      if (!silent) hideErrorToast(hasFailed.current);
      const action = screen.current.request(...sent);
      const clearFlags = screen.current.toggle();
      const draftNow = () => key && store.getState().DraftsReducer[key];
      const draftSent = draftNow();
      if (key) dispatch(keepDraft({ key: savingKeyOf(key), value: true }));

      function onEnd(outcome?: Outcome<Data>) {
        underWay.current = false;
        setBusy(false);
        if (key) dispatch(keepDraft({ key: savingKeyOf(key) }));
        hasFailed.current = outcome?.ok === false;
        if (!outcome) return;
        // No screen reads the flags that this clears. They exist only because their names must stay.
        dispatch(clearFlags);
        const { listeners: latest, navigation: page, isMounted } = screen.current;
        const isStored = !outcome.ok && latest.isStored?.(outcome.failure);
        storedDraftKey.current = isStored && isMounted ? key : undefined;
        if (isStored && key && !isMounted) dispatch(keepDraft({ key }));
        const { successText, errorText = failureText, onSuccess, onError, onChangedMeanwhile } = latest;
        if (outcome.ok) {
          const left = draftNow() === draftSent ? undefined : rebased(draftNow(), draftSent);
          if (key) {
            dispatch(keepDraft({ key, value: left }));
            // This save is done. If we kept what it sent, the next save would look for it on the server.
            dispatch(keepDraft({ key: sentKeyOf(key) }));
          }
          const text = typeof successText === 'function' ? successText(outcome.data) : successText;
          if (text) showToast('success', text);
          if (isMounted) onSuccess?.(outcome.data, sent);
        } else if (onChangedMeanwhile && storedMeanwhile(outcome.failure) !== undefined) {
          showToast('warning', t('Generic:changedMeanwhile'));
          if (isMounted) onChangedMeanwhile(storedMeanwhile(outcome.failure) as never);
        } else {
          const isInView = isMounted && (page?.isFocused() ?? true);
          const text = silent ? undefined : errorText(outcome.failure);
          if (text && (!onError || !isInView)) showToast('error', text, { ofElsewhere: !isInView });
          if (isMounted) onError?.(outcome.failure, sent);
        }
      }
      dispatch({ ...action, meta: { onEnd } satisfies Sender<Data> });
    },
    [dispatch, store],
  );

  return { send, busy };
}
