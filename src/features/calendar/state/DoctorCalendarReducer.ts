import { requestSlice } from '@/foundation/request';
import type { DoctorAvailability } from '@/records';
import { deleteAvailability, saveAvailability } from './availabilityWrites';
import { doctorCalendar, onlyAvailabilities, TOGGLE_ALL, type Calendar } from './doctorCalendar';

const asked = () => ({
  isCalendarLoading: true,
  fetchFirstTimeDoctorCalendar: false,
  fetchDoctorCalendarError: null,
});
const failed = (_: unknown, { error }: { error: unknown }) => ({
  isCalendarLoading: false,
  fetchDoctorCalendarError: error,
});

export const DoctorCalendarReducer = requestSlice(
  [doctorCalendar.progress, saveAvailability, deleteAvailability],
  {
    initial: {
      calendar: null as Calendar | null,
      isCalendarLoading: false,
      fetchDoctorCalendarError: null as unknown,
      fetchFirstTimeDoctorCalendar: true,
    },
    on: {
      [doctorCalendar.types.request]: asked,
      [doctorCalendar.types.success]: (_, { payload }: { payload: Calendar }) => ({
        calendar: payload,
        isCalendarLoading: false,
      }),
      [doctorCalendar.types.failure]: failed,

      [onlyAvailabilities.types.request]: asked,
      [onlyAvailabilities.types.success]: ({ calendar }, { payload }: { payload: DoctorAvailability[] }) => ({
        calendar: { ...calendar, doctorAvailabilities: payload },
        isCalendarLoading: false,
      }),
      [onlyAvailabilities.types.failure]: failed,

      // At once, or the window could be deleted a second time while the calendar is read again.
      [deleteAvailability.types.success]: ({ calendar }, { payload }: { payload: number }) => ({
        calendar: calendar && {
          ...calendar,
          doctorAvailabilities: calendar.doctorAvailabilities.filter(
            (each) => each.availabilityId !== payload,
          ),
        },
      }),
      [TOGGLE_ALL]: () => ({ isCalendarLoading: false }),
    },
  },
);
