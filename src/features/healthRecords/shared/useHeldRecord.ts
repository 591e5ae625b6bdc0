import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/store/useAppSelector';
import { forgetHeldRecord } from '../state/heldRecord';

/** The health record of this booking wizard. It is forgotten when the wizard opens and closes. */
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
