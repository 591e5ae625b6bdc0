import { ApiClient, Endpoints, pathOf, usableList } from '@/foundation/api';
import type { PatientId, RecordKind, RecordOf } from '@/records';

/** The address of a patient's own records of each kind, in the order in which they are read. */
export const OWN_RECORDS_URL: Record<RecordKind, string> = {
  patientCondition: Endpoints.PATIENT_CONDITION_URL,
  labs: Endpoints.PATIENT_LAB_URL,
  medicalReport: Endpoints.PATIENT_MEDICAL_REPORT_URL,
  medication: Endpoints.PATIENT_MEDICATION_URL,
  procedures: Endpoints.PATIENT_PROCEDURE_URL,
  patientGenericHealthRecord: Endpoints.PATIENT_GENERIC_HEALTH_RECORDS_URL,
};

const DOCTORS_VIEW_URL: Record<RecordKind, string> = {
  patientCondition: Endpoints.FETCH_PATIENT_CONDITION_FOR_DOCTOR_VIEW_URL,
  labs: Endpoints.FETCH_PATIENT_LABS_FOR_DOCTOR_VIEW_URL,
  medicalReport: Endpoints.FETCH_PATIENT_MEDICAL_REPORT_FOR_DOCTOR_VIEW_URL,
  medication: Endpoints.FETCH_MEDICATION_FOR_DOCTOR_VIEW_URL,
  procedures: Endpoints.FETCH_PATIENT_PROCEDURE_FOR_DOCTOR_VIEW_URL,
  patientGenericHealthRecord: Endpoints.FETCH_GENERIC_HEALTH_RECORDS_FOR_DOCTOR_VIEW_URL,
};

/** Reads the signed-in patient's records of one kind. */
export const readOwnRecords = <Kind extends RecordKind>(kind: Kind) =>
  ApiClient.getRequestData<RecordOf<Kind>[]>(OWN_RECORDS_URL[kind]).then(usableList);

/** Reads a patient's records of one kind for a doctor with whom the patient has booked. */
export const readRecordsOfPatient = <Kind extends RecordKind>(kind: Kind, patientId: PatientId) =>
  ApiClient.getRequestData<RecordOf<Kind>[]>(DOCTORS_VIEW_URL[kind] + pathOf(patientId)).then(usableList);
