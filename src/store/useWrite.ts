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
   * The key of the draft that this saves. It goes with a success, unless more has been typed since, and one save of
   * it runs at a time, whichever visit has sent it.
   */
  draftKey?: string;
  /** A later step has failed, and what was typed is stored all the same: the draft goes with its page. */
  isStored?: (failure: unknown) => boolean;
  /** The toast of a success. It shows also when the screen has been left. */
  successText?: string | ((data: Data) => string | undefined);
  /** The sentence for a failure, where that of `failureText` will not do. Without one nothing is said. */
  errorText?: (failure: unknown) => string | undefined;
  /** Nobody has pressed for it: its failure is not told, and no earlier error goes. */
  silent?: boolean;
  onSuccess?: (data: Data, sent: Args) => void;
  /** Without it a failure is a toast. It is one in any case when the screen has been left. */
  onError?: (failure: unknown, sent: Args) => void;
  /** Nothing was sent, since the server holds another text than the one that was opened: show the writer both. */
  onChangedMeanwhile?: (stored: never) => void;
}

const isSaving = (state: RootState, draftKey?: string) =>
  !!draftKey && !!state.DraftsReducer[savingKeyOf(draftKey)];

/** Sends one request at a time, and hears the outcome of that very request. `send` never changes. */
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
      // What went wrong before, in another write of the page too, must not stand over the success of this one.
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
        // No screen reads these flags. They are part of the state under its fixed names.
        dispatch(clearFlags);
        const { listeners, navigation, isMounted } = screen.current;
        const isStored = !outcome.ok && listeners.isStored?.(outcome.failure);
        storedDraftKey.current = isStored && isMounted ? key : undefined;
        if (isStored && key && !isMounted) dispatch(keepDraft({ key }));
        const { successText, errorText = failureText, onSuccess, onError, onChangedMeanwhile } = listeners;
        if (outcome.ok) {
          const left = draftNow() === draftSent ? undefined : rebased(draftNow(), draftSent);
          if (key) {
            dispatch(keepDraft({ key, value: left }));
            // What was typed since belongs to the next save, which has nothing to look for.
            dispatch(keepDraft({ key: sentKeyOf(key) }));
          }
          const text = typeof successText === 'function' ? successText(outcome.data) : successText;
          if (text) showToast('success', text);
          if (isMounted) onSuccess?.(outcome.data, sent);
        } else if (onChangedMeanwhile && storedMeanwhile(outcome.failure) !== undefined) {
          showToast('warning', t('Generic:changedMeanwhile'));
          if (isMounted) onChangedMeanwhile(storedMeanwhile(outcome.failure) as never);
        } else {
          const isInView = isMounted && (navigation?.isFocused() ?? true);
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
