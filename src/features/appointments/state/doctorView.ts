import { readRecordsOfPatient } from '@/features/healthRecords/state/recordLists';
import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, operation, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO, PatientHealthRecords, PatientId } from '@/records';
import { idOf, readAppointment, type AboutAppointment } from './appointmentRequests';

export interface AllAboutPatient extends PatientHealthRecords {
  patientDetails: unknown;
  visitHistory: unknown;
}

/** An appointment with all that is known of its patient, or alone if it names none. */
export type PatientDataForDoctorView = { appointmentDetails: AppointmentDTO } & (AllAboutPatient | object);

async function signedIn<Answer>(request: Promise<Answer | typeof notSignedIn>) {
  const answer = await request;
  if (answer === notSignedIn) throw UNREADABLE_ANSWER;
  return answer;
}

/** Sends one request after another, and stops at the first failure. */
export async function readAllAbout(id: PatientId): Promise<AllAboutPatient> {
  const read = (url: string) => signedIn(ApiClient.getRequestData<unknown>(url + pathOf(id)));
  return {
    patientDetails: await read(Endpoints.FETCH_PATIENT_DATA_FOR_DOCTOR_VIEW_URL),
    patientCondition: await signedIn(readRecordsOfPatient('patientCondition', id)),
    labs: await signedIn(readRecordsOfPatient('labs', id)),
    medicalReport: await signedIn(readRecordsOfPatient('medicalReport', id)),
    procedures: await signedIn(readRecordsOfPatient('procedures', id)),
    medication: await signedIn(readRecordsOfPatient('medication', id)),
    visitHistory: await read(Endpoints.FETCH_PATIENT_VISIT_HISTORY_DATA_FOR_DOCTOR_VIEW_URL),
    patientGenericHealthRecord: await signedIn(readRecordsOfPatient('patientGenericHealthRecord', id)),
  };
}

/** Reads an appointment with its patient's health records. If one request fails, it gives nothing. */
export const patientDataForDoctor = readOperation({
  type: 'FETCH_PATIENT_DATA_FOR_DOCTOR_VIEW',
  field: 'patientData',
  about: idOf,
  async run(request: AboutAppointment): Promise<PatientDataForDoctorView> {
    const appointmentDetails = await signedIn(readAppointment(request));
    const patientId = appointmentDetails.patientId || appointmentDetails.patient?.id;
    return { appointmentDetails, ...(patientId ? await readAllAbout(patientId) : {}) };
  },
});

/** Replaces the appointment in `patientData`, and leaves the health records there alone. */
export const doctorViewRefresh = operation({
  type: 'UPDATE_APPOINTMENT_DETAILS_FOR_DOCTOR_VIEW',
  run: readAppointment,
});

export const PatientDataForDoctorViewReducer = requestSlice([patientDataForDoctor], {
  on: {
    [doctorViewRefresh.types.success]: ({ patientData: held }, { payload }: { payload: AppointmentDTO }) => ({
      patientData:
        held?.appointmentDetails.appointmentId === payload.appointmentId
          ? { ...held, appointmentDetails: payload }
          : held,
    }),
  },
});
