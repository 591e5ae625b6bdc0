import { patientDataForDoctor } from '@/features/appointments/state/doctorView';
import type { AppointmentId, PatientHealthRecords, RecordKind, RecordOf } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { notYet, useRead } from '@/store/useRead';
import { ownRecords } from '../state/ownRecords';

const whenMissing = { when: 'missing' } as const;

/** The records of one kind: a patient's own, or for a doctor those of the appointment's patient. */
export function useRecords<Kind extends RecordKind>(kind: Kind, appointmentId?: AppointmentId) {
  const isOwner = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const own = useRead(
    ownRecords,
    (state) => state.FetchPatientHealthRecordsReducer,
    isOwner ? undefined : notYet,
    whenMissing,
  );
  const viewed = useRead(
    patientDataForDoctor,
    (state) => state.PatientDataForDoctorViewReducer,
    !isOwner && appointmentId ? { appointmentId } : notYet,
    whenMissing,
  );
  const { data, outdated, failed, reload } = isOwner ? own : viewed;
  const changes = useAppSelector(
    ({ RecordChangesReducer }) => (RecordChangesReducer as Partial<Record<RecordKind, number>>)[kind] ?? 0,
  );
  const all = outdated ? null : (data as Partial<PatientHealthRecords> | null);
  const records = all && ((all[kind] ?? []) as RecordOf<Kind>[]);
  return {
    isOwner,
    /** A record of this kind is being added, changed or deleted. With files this can take minutes. */
    isChanging: changes > 0,
    read: { data: records, failed, reload },
  };
}
