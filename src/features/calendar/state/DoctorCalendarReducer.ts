import { requestSlice } from '@/foundation/request';
import type { DoctorAvailability } from '@/records';
import { deleteAvailability } from './availabilityWrites';
import { doctorCalendar, onlyAvailabilities } from './doctorCalendar';

export const DoctorCalendarReducer = requestSlice([doctorCalendar], {
  on: {
    [onlyAvailabilities.types.success]: ({ calendar }, { payload }: { payload: DoctorAvailability[] }) => ({
      calendar: { ...calendar, doctorAvailabilities: payload },
    }),
    // The entry is removed at once, or it could be deleted a second time while the calendar is read again.
    [deleteAvailability.types.success]: ({ calendar }, { payload }: { payload: number }) => ({
      calendar: calendar && {
        ...calendar,
        doctorAvailabilities: calendar.doctorAvailabilities.filter((each) => each.availabilityId !== payload),
      },
    }),
  },
});
