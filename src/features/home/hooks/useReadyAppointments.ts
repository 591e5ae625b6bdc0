import { useEffect, useState } from 'react';
import { isReady } from '@/features/appointments/shared/appointmentRules';
import { doctorCustomRangeAppointments } from '@/features/appointments/state/doctorAppointments';
import { patientCustomRangeAppointments } from '@/features/appointments/state/patientAppointments';
import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { getEndDateTimeUTC } from '@/foundation/format/DateUtils';
import type { AppointmentDTO, Role } from '@/records';
import { notYet, useRead, type Reading } from '@/store/useRead';

const MINUTE_MS = 60_000;

/** Draws its screen again at each full minute, which is when appointments begin and end. */
function useMinuteBeat() {
  const [beats, setBeats] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setBeats(beats + 1), MINUTE_MS - (Date.now() % MINUTE_MS));
    return () => clearTimeout(timer);
  }, [beats]);
}

/** Those of the coming day that are about to start or under way. */
export function useReadyAppointments(role: Role, againAt: unknown): Reading<AppointmentDTO[]> {
  useMinuteBeat();
  const comingDay = { startTime: getCurrentDateTimeUTC(), endTime: getEndDateTimeUTC(1) };
  const onlyFor = (own: Role) => (role === own ? comingDay : notYet);
  const ofPatient = useRead(
    patientCustomRangeAppointments,
    (state) => state.PatientAppointmentsReducer,
    onlyFor('ROLE_PATIENT'),
    { againAt },
  );
  const ofDoctor = useRead(
    doctorCustomRangeAppointments,
    (state) => state.DoctorAppointmentsReducer,
    onlyFor('ROLE_DOCTOR'),
    { againAt },
  );
  const read = role === 'ROLE_PATIENT' ? ofPatient : ofDoctor;
  return { ...read, data: read.data?.filter(isReady) ?? null };
}
