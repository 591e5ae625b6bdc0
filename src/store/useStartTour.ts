import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { setIsAppFirstTimeOpen } from '@/features/accounts/state/sessionActions';

/** Starts the guided tour, as on the first launch. */
export function useStartTour() {
  const dispatch = useDispatch();
  return useCallback(() => void dispatch(setIsAppFirstTimeOpen(true)), [dispatch]);
}
