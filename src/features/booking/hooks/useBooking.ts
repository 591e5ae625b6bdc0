import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useHeldRecord } from '@/features/healthRecords/shared/useHeldRecord';
import { failureText, isInDoubt, type ErrorRecord } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { Try } from '@/foundation/request';
import type { DoctorId } from '@/records';
import { useDoubt } from '@/store/useDoubt';
import { useWrite, type WriteListeners } from '@/store/useWrite';
import { bookAppointment, bookOnce, type Booked } from '../state/bookAppointment';
import type { BookAppointmentRequest } from '../state/types';

/** "notDone": a booking got no answer, and we found no appointment. "unknown": we could not even look for one. */
type BookingStatus = 'ready' | 'sending' | 'notDone' | 'unknown' | 'checking' | 'booked';

interface Outcomes {
  onBooked?(): void;
  /** The booking has failed. `refusal` is the server's no. Without it the answer was lost: see `status`. */
  onNotBooked(refusal?: unknown): void;
  /** `settleEarlier` has found no appointment from an earlier booking, so a new one can be sent. */
  onSettled(): void;
}

/** Sends the booking of one wizard. If an earlier one with this doctor got no answer, we look for that first. */
export function useBooking(doctorId: DoctorId, { onBooked, onNotBooked, onSettled }: Outcomes) {
  const [appointment, setAppointment] = useState<Booked | null>(null);
  const [wasNotDone, setWasNotDone] = useState(false);
  const held = useHeldRecord();
  const doubt = useDoubt(bookOnce, doctorId);
  const navigation = useNavigation();
  const listeners: WriteListeners<[Try<BookAppointmentRequest>], Booked> = {
    // A patient who is still in the wizard sees `BookingSuccess`, and needs no toast.
    successText: () => (navigation.isFocused() ? undefined : t('AppointmentsScreen:bookSuccess')),
    errorText: (failure) => (isInDoubt(failure) ? failureText(failure) : t('Generic:error')),
    onSuccess(booked) {
      setAppointment(booked);
      held.forget();
      onBooked?.();
    },
  };
  const { send, busy } = useWrite(bookAppointment, {
    ...listeners,
    onError(failure) {
      setWasNotDone(isInDoubt(failure));
      onNotBooked(isInDoubt(failure) ? undefined : failure);
    },
  });
  const earlier = useWrite(bookAppointment, {
    ...listeners,
    onError: (failure) => (failure as ErrorRecord).unchecked || onSettled(),
  });
  const [wizard] = useState(() => Math.random().toString(36));
  const withRecord = (request: BookAppointmentRequest) => ({ ...request, genericData: held.record, wizard });

  function statusNow(): BookingStatus {
    if (appointment) return 'booked';
    // The patient has just pressed Pay Now. Looking for an earlier booking is a part of sending his own.
    if (earlier.busy) return 'sending';
    // We don't report that an earlier wizard's booking was not done: the patient starts afresh.
    return doubt.status === 'notDone' && !wasNotDone ? 'ready' : (doubt.status ?? 'ready');
  }
  const status = statusNow();

  return {
    status,
    isBusy: busy || status === 'sending' || status === 'checking',
    /** The server's record of the appointment, once it is booked. */
    appointment,
    holdsRecord: !!held.record,
    send: (request: BookAppointmentRequest) => send(withRecord(request)),
    checkAgain: () => doubt.check && send(withRecord(doubt.check)),
    /** Looks for an unanswered booking before a new one is sent: it may be what has taken the slot. */
    settleEarlier: () => (doubt.check ? earlier.send(withRecord(doubt.check)) : onSettled()),
  };
}

export type Booking = ReturnType<typeof useBooking>;
