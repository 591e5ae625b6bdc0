/*
 * Asks for a voice line when the component appears and resets the request when it goes, which is
 * the signal for giving the line back. The line itself reaches the component through the store,
 * while a failure comes to the callback and becomes a toast.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { statusOf, type ErrorRecord } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import { htiNumber } from '../state/htiNumber';

function tellFailure(failure: unknown) {
  if (statusOf(failure) !== 400) return showToast('error', t('Generic:error'));
  // "No number" arrives as a 400 whose body carries its own status of 404, so the HTTP status
  // alone cannot tell it.
  const body = (failure as ErrorRecord).response?.data as { status?: number } | null;
  if (body?.status === 404) showToast('error', t('voiceCall:noNumber'));
}

/** Borrows a line for as long as the component is there. */
export function useVoiceLine() {
  const dispatch = useDispatch();
  const { send: borrow } = useWrite(htiNumber, { onError: tellFailure });

  useEffect(() => {
    borrow();
    return () => void dispatch(htiNumber.reset());
  }, [borrow, dispatch]);

  const { htiNumberData, htiNumberDataProgress } = useAppSelector((state) => state.FetchHTINumberDataReducer);
  return { line: htiNumberData, isLoading: htiNumberDataProgress.status === 'loading' };
}
