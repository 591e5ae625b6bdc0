import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { fetchAllDoctorsAction, resetAllDoctorsAction } from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/useAppSelector';
import type { DoctorCriteria } from '../types';

/** The doctors that match, a page at a time. Every new record of criteria starts the list afresh. */
export function useDoctorPages(criteria: DoctorCriteria | undefined) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const allDoctors = useAppSelector((state) => state.AppointmentBookingReducer.allDoctors);
  const loading = useAppSelector((state) => state.AppointmentBookingReducer.isLoadingAllDoctors);
  const failed = useAppSelector((state) => state.AppointmentBookingReducer.errorAllDoctors);

  useEffect(() => {
    if (criteria) dispatch(fetchAllDoctorsAction(criteria));
    return () => void dispatch(resetAllDoctorsAction());
  }, [dispatch, criteria]);

  /** Also the retry: the page that failed is the next one. */
  function loadNext() {
    // From the store itself: a list can report its end twice before the screen has drawn again.
    const { isLoadingAllDoctors, paginationInfo } = store.getState().AppointmentBookingReducer;
    if (isLoadingAllDoctors || paginationInfo?.last) return;
    dispatch(
      fetchAllDoctorsAction({ ...criteria, pageNumber: paginationInfo ? paginationInfo.number + 1 : 0 }),
    );
  }

  return { allDoctors, loading, failed, loadNext };
}
