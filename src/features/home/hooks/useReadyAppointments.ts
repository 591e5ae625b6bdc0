import { canReturnToCall, isReady } from '@/features/appointments/shared/appointmentRules';
import { doctorCustomRangeAppointments } from '@/features/appointments/state/doctorAppointments';
import { patientCustomRangeAppointments } from '@/features/appointments/state/patientAppointments';
import { useAtTime } from '@/foundation/clock';
import { convertToUTC } from '@/foundation/format/dates';
import type { AppointmentDTO, Role } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { notYet, useRead, type Reading } from '@/store/useRead';

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

/** The appointments of the coming day that are about to start or under way. */
export function useReadyAppointments(role: Role, againAt: string | number): Reading<AppointmentDTO[]> {
  const joined = useAppSelector((state) => state.JoinedCallReducer.appointmentId);
  // We ask for the coming day again each hour. If we did so each minute, the whole home would be drawn again.
  const hour = useAtTime((now) => now - (now % HOUR_MS));
  // The call that was joined can go on past its time, so we look an hour further back for its appointment.
  const from = joined ? hour - HOUR_MS : hour;
  const comingDay = {
    startTime: convertToUTC(new Date(from)),
    endTime: convertToUTC(new Date(hour + DAY_MS)),
  };
  const onlyFor = (own: Role) => (role === own ? comingDay : notYet);
  const options = { when: 'missing', againAt: `${againAt} ${hour} ${joined}` } as const;
  const ofPatient = useRead(
    patientCustomRangeAppointments,
    (state) => state.PatientAppointmentsReducer,
    onlyFor('ROLE_PATIENT'),
    options,
  );
  const ofDoctor = useRead(
    doctorCustomRangeAppointments,
    (state) => state.DoctorAppointmentsReducer,
    onlyFor('ROLE_DOCTOR'),
    options,
  );
  const read = role === 'ROLE_PATIENT' ? ofPatient : ofDoctor;
  const all = read.data ?? [];
  const readyIds = useAtTime((now) =>
    all
      .filter((each) => isReady(each, now) || canReturnToCall(each, now, joined))
      .map(({ appointmentId }) => appointmentId)
      .join(),
  ).split(',');
  const ready = read.data?.filter(({ appointmentId }) => readyIds.includes(`${appointmentId}`));
  return { ...read, data: ready ?? null };
}
