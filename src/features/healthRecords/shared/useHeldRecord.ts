import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/store/useAppSelector';
import { forgetHeldRecord } from '../state/heldRecord';

/** The health record of one booking wizard: it starts without one, and takes its own along when it ends. */
export function useHeldRecord() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(forgetHeldRecord());
    return () => void dispatch(forgetHeldRecord());
  }, [dispatch]);
  return {
    record: useAppSelector(
      (state) => state.HoldPatientGenericHealthRecordActionsReducer.holdPatientGenericHealthRecord,
    ),
    forget: () => void dispatch(forgetHeldRecord()),
  };
}
