import { slotsUrl, type SlotWindow } from '@/features/discovery/state/slotWindow';
import { ApiClient, usableList } from '@/foundation/api';
import { readOperation } from '@/foundation/request';
import type { PatientAvailabilitySlot } from '@/records';

export const doctorAvailabilities = readOperation({
  type: 'FETCH_DOCTOR_AVAILABILITIES',
  names: { toggle: 'FETCH_DOCTOR_AVAILABILITIES_TOGGLE' },
  field: 'doctorAvailabilities',
  run: ({ data }: { data: SlotWindow }) =>
    ApiClient.getRequestData<PatientAvailabilitySlot[]>(slotsUrl(data)).then(usableList),
  // An answer is about a doctor's month. `start` does not count: for the current month it is the time of asking.
  about: ({ data }) => `${data.doctorId} ${data.end}`,
});
