import type { PatientHealthRecords } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { notYet, useRead, type Reading } from '@/store/useRead';
import { patientDataForDoctor } from '../state/doctorView';

/** Of somebody who has no account. */
const NO_RECORDS: PatientHealthRecords = {
  patientCondition: [],
  labs: [],
  medicalReport: [],
  medication: [],
  procedures: [],
  patientGenericHealthRecord: [],
};

/** For a doctor: the health records of the patient whose "Medical Records" were last asked for, and never an earlier one's. */
export function useGatheredRecords(): Reading<PatientHealthRecords> {
  const about = useAppSelector((state) => state.PatientDataForDoctorViewReducer.patientDataProgress.about);
  const { data, failed, ...read } = useRead(
    patientDataForDoctor,
    (state) => state.PatientDataForDoctorViewReducer,
    about ? { appointmentId: Number(about) } : notYet,
    { when: 'missing' },
  );
  return { ...read, data: data && ('labs' in data ? data : NO_RECORDS), failed: failed || !about };
}
