/*
 * Keeps the doctors chosen for a referral in local state and sends their ids in one write. The
 * cards change the choice through two stable callbacks, and `handleRefer` sends whatever is chosen
 * at that moment. Success empties the choice and leaves the page; after a failure the choice
 * stays.
 */
import { useCallback, useState } from 'react';
import { useLeavePage } from '@/components/useLeavePage';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import type { AppointmentId, DoctorDTO } from '@/records';
import { notYet, useRead } from '@/store/useRead';
import { useAppointmentWrite } from '../hooks/useAppointmentWrite';
import { useMoveUnderWay } from '../hooks/useMoveUnderWay';
import { referAppointment } from '../state/doctorActions';

/** Lets a doctor refer an appointment to colleagues from the doctor listing. Undefined without an appointment. */
export function useReferral(appointmentId: AppointmentId | undefined) {
  const leave = useLeavePage('AppointmentDetails', { appointmentId });
  const [referIds, setReferIds] = useState<DoctorDTO[]>([]);
  // The 0 merely fills the argument: without an appointment the hook returns before `handleRefer`
  // is made, so nothing is sent with it.
  const { send } = useAppointmentWrite(referAppointment, appointmentId ?? 0, {
    onSuccess() {
      setReferIds([]);
      leave();
    },
  });
  const isSending = useMoveUnderWay(appointmentId) === 'refer';
  const { data: self } = useRead(
    doctorProfile,
    (state) => state.DoctorProfileReducer,
    appointmentId ? undefined : notYet,
    { when: 'missing' },
  );

  // These functions never change, so a choice does not redraw all cards of a long list.
  const handleRemoveRefer = useCallback(
    (doctor: DoctorDTO) => setReferIds((chosen) => chosen.filter(({ id }) => id !== doctor.id)),
    [],
  );
  // Takes the doctor out before appending, so adding one twice gives no duplicate: [A, B] plus A
  // becomes [B, A].
  const handleAddRefer = useCallback(
    (doctor: DoctorDTO) => setReferIds((chosen) => [...chosen.filter(({ id }) => id !== doctor.id), doctor]),
    [],
  );

  // Must stay below the hooks, because React needs the same hooks in the same order on every
  // render.
  if (!appointmentId) return undefined;
  const handleRefer = () => send({ appointmentId, data: { doctorIds: referIds.map(({ id }) => id) } });
  const isColleague = ({ id }: DoctorDTO) => id !== self?.id;
  return { referIds, isColleague, isSending, handleAddRefer, handleRemoveRefer, handleRefer };
}

export type Referral = NonNullable<ReturnType<typeof useReferral>>;
