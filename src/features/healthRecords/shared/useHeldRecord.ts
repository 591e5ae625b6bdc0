import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { holdPatientGenericHealthRecordActionsSuccessOrErrorToggleAction as forget } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';

/** The health record of one booking wizard: it starts without one, and takes its own along when it ends. */
export function useHeldRecord() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(forget());
    return () => void dispatch(forget());
  }, [dispatch]);
  return {
    record: useAppSelector(
      (state) => state.HoldPatientGenericHealthRecordActionsReducer.holdPatientGenericHealthRecord,
    ),
    forget: () => void dispatch(forget()),
  };
}
