import { readAppointments } from '@/features/appointments/state/appointmentRequests';
import { readDoctorClinics } from '@/features/clinics/state/memberships';
import { ApiClient, Endpoints, usableList } from '@/foundation/api';
import { notSignedIn, operation, readOperation } from '@/foundation/request';
import type { AppointmentDTO, Clinic, DoctorAvailability } from '@/records';

/** Appointments and clinics are missing when only the availabilities have been read so far. */
export interface Calendar {
  doctorAvailabilities: DoctorAvailability[];
  doctorAppointments?: AppointmentDTO[];
  clinics?: Clinic[];
}

export const readAvailabilities = () =>
  ApiClient.getRequestData<DoctorAvailability[]>(Endpoints.FETCH_DOCTOR_AVAILABILITIES_URL).then(usableList);

/** The type of the action that clears the flags of all the calendar's requests. */
export const TOGGLE_ALL = 'DOCTOR_AVAILABILITY_CALENDAR_TOGGLE_ALL';

export const doctorCalendar = readOperation({
  type: 'FETCH_DOCTOR_CALENDAR',
  field: 'calendar',
  async run(): Promise<Calendar | typeof notSignedIn> {
    const doctorAvailabilities = await readAvailabilities();
    const doctorAppointments = await readAppointments(Endpoints.FETCH_DOCTOR_APPOINTMENTS_URL);
    const clinics = await readDoctorClinics();
    if (doctorAvailabilities === notSignedIn || doctorAppointments === notSignedIn || clinics === notSignedIn)
      return notSignedIn;
    return { doctorAvailabilities, doctorAppointments, clinics };
  },
});

/** Replaces the calendar's availabilities, and leaves the rest of it as it is. */
export const onlyAvailabilities = operation({
  type: 'FETCH_DOCTOR_ONLY_AVAILABILITIES',
  names: {
    success: 'FETCH_DOCTOR_ONLY_AVAILABILITY_SUCCESS',
    failure: 'FETCH_DOCTOR_ONLY_AVAILABILITY_ERROR',
    toggle: TOGGLE_ALL,
  },
  run: readAvailabilities,
});
