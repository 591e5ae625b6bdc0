/** The requests that patients and doctors have in common. */
import { ApiClient, Endpoints, pathOf, usableList, usableRecord, withQuery } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn } from '@/foundation/request';
import type {
  AppointmentDTO,
  AppointmentId,
  AppointmentListQuery,
  PageRecord,
  ServerDateTime,
} from '@/records';

export interface AboutAppointment {
  appointmentId: AppointmentId;
}
export interface TimeRange {
  startTime: ServerDateTime;
  endTime: ServerDateTime;
}

export const idOf = ({ appointmentId }: AboutAppointment) => appointmentId;

export async function readAppointment({ appointmentId }: AboutAppointment) {
  const url = Endpoints.FETCH_PATIENT_APPOINTMENTS_URL + pathOf(appointmentId);
  const answer = usableRecord('appointmentId', await ApiClient.getRequestData<AppointmentDTO>(url));
  if (answer !== notSignedIn && `${answer.appointmentId}` !== `${appointmentId}`) throw UNREADABLE_ANSWER;
  return answer;
}

/** For writes that must know how the appointment stands now. Throws if nobody is signed in. */
export async function readBack(request: AboutAppointment) {
  const appointment = await readAppointment(request);
  if (appointment === notSignedIn) throw UNREADABLE_ANSWER;
  return appointment;
}

export const readAppointments = async (url: string) =>
  usableList(await ApiClient.getRequestData<AppointmentDTO[]>(url));

export const readRange = (url: string, { startTime, endTime }: TimeRange) =>
  readAppointments(`${url}/${pathOf(startTime, endTime)}`);

/** Reads a page of one of the three lists. Patients use the same address, whatever its name says. */
export const pagesOf =
  (list: 'isTodayAndChatOnly' | 'isUpcoming' | 'isPrevious') =>
  (query: AppointmentListQuery = {}) =>
    ApiClient.getRequestData<PageRecord<AppointmentDTO>>(
      withQuery(`${Endpoints.FETCH_DOCTOR_APPOINTMENTS_PAGINATED_URL}?${list}=true&`, {
        pageNumber: query.pageNumber || null,
        appointmentType: query.appointmentType,
        appointmentStatus: query.appointmentStatus,
        specialityID: query.specialityID,
        doctorName: query.doctorName?.trim(),
        patientName: query.patientName?.trim(),
      }),
    );
