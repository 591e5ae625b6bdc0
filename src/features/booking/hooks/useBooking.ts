import { useState } from 'react';
import { failureText, isInDoubt } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { Made } from '@/foundation/request';
import type { AppointmentDTO, DoctorId } from '@/records';
import { useDoubt } from '@/store/useDoubt';
import { useWrite } from '@/store/useWrite';
import { bookAppointment, bookOnce } from '../state/bookAppointment';

/** "notDone": a try got no answer and left no appointment. "unknown": even that could not be found out. */
export type BookingStatus = 'ready' | 'sending' | 'notDone' | 'unknown' | 'checking' | 'booked';

interface Outcomes {
  onBooked(): void;
  /** Refused, or not to be found after a lost answer. */
  onNotBooked(refusal?: unknown): void;
}

/** The booking of one wizard. A doubt that an earlier wizard has left about this doctor is settled first. */
export function useBooking(doctorId: DoctorId, { onBooked, onNotBooked }: Outcomes) {
  const [appointment, setAppointment] = useState<Made<AppointmentDTO> | null>(null);
  const [wasNotDone, setWasNotDone] = useState(false);
  const doubt = useDoubt(bookOnce, doctorId);
  const { send, busy } = useWrite(bookAppointment, {
    errorText: (failure) => (isInDoubt(failure) ? failureText(failure) : t('Generic:error')),
    onSuccess(booked) {
      setAppointment(booked);
      onBooked();
    },
    onError(failure) {
      setWasNotDone(isInDoubt(failure));
      onNotBooked(isInDoubt(failure) ? undefined : failure);
    },
  });

  const open = doubt.status === 'notDone' && !wasNotDone ? undefined : doubt.status;
  const status: BookingStatus = appointment ? 'booked' : (open ?? 'ready');
  return {
    status,
    isBusy: busy || status === 'sending' || status === 'checking',
    /** The server's record of it, once booked. */
    appointment,
    send,
    checkAgain: () => doubt.check && send(doubt.check),
  };
}

export type Booking = ReturnType<typeof useBooking>;
