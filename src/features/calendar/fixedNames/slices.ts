/*
 * Builds the slice that holds the calendar's loading flag, its read error and the outcomes of
 * saving and deleting. Both reads use the same three handlers and so share one flag and one error:
 * the answer to either read ends the loading.
 */
import { outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { deleteAvailability, saveAvailability } from '../state/availabilityWrites';
import { doctorCalendar, onlyAvailabilities, TOGGLE_ALL } from '../state/doctorCalendar';

/**
 * Clears the last error as soon as a new read starts. The first-time flag drops here too, before
 * any answer, and a failed read does not raise it again.
 */
const asked = () => ({
  isCalendarLoading: true,
  fetchFirstTimeDoctorCalendar: false,
  fetchDoctorCalendarError: null,
});
/**
 * Also handles `TOGGLE_ALL`, which thus ends loading and deleting but leaves a read error in
 * place.
 */
const answered = () => ({ isCalendarLoading: false, isLoadingDeletingAvaiability: false });
const failed = (_: unknown, { error }: { error: unknown }) => ({
  isCalendarLoading: false,
  fetchDoctorCalendarError: error,
});

export const DoctorCalendarReducer = requestSlice(
  [
    outcomeOf(saveAvailability, 'savingAvailability', {
      suffix: 'SavingAvaiability',
      fetchFirstTime: false,
      keepsFailure: true,
    }),
    outcomeOf(deleteAvailability, 'deletingAvailability', {
      suffix: 'DeletingAvaiability',
      fetchFirstTime: false,
      keepsFailure: true,
    }),
  ],
  {
    initial: {
      isCalendarLoading: false,
      fetchDoctorCalendarError: null as unknown,
      fetchFirstTimeDoctorCalendar: true,
    },
    on: {
      [doctorCalendar.types.request]: asked,
      [doctorCalendar.types.success]: answered,
      [doctorCalendar.types.failure]: failed,
      [onlyAvailabilities.types.request]: asked,
      [onlyAvailabilities.types.success]: answered,
      [onlyAvailabilities.types.failure]: failed,
      [TOGGLE_ALL]: answered,
    },
  },
);
