import { patientDataForDoctor } from '@/features/appointments/state/doctorView';
import type { AppointmentId, PatientHealthRecords, RecordKind, RecordOf } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { notYet, useRead } from '@/store/useRead';
import { ownRecords } from '../state/ownRecords';

const whenMissing = { when: 'missing' } as const;

/** A patient's own records of one kind, or for a doctor those of the appointment's patient. */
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
  const isChanging = useAppSelector(
    ({ RecordChangesReducer }) => (RecordChangesReducer as Partial<Record<RecordKind, boolean>>)[kind],
  );
  // An edit keeps only the files that its card knew of, so no card may date from before a write.
  const all = outdated || isChanging ? null : (data as Partial<PatientHealthRecords> | null);
  const records = all && ((all[kind] ?? []) as RecordOf<Kind>[]);
  return { isOwner, read: { data: records, failed, reload } };
}
