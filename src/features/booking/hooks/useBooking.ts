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

/** "notDone": a try got no answer and left no appointment. "unknown": even that could not be found out. */
type BookingStatus = 'ready' | 'sending' | 'notDone' | 'unknown' | 'checking' | 'booked';

interface Outcomes {
  onBooked?(): void;
  /** Refused, or not to be found after a lost answer. */
  onNotBooked(refusal?: unknown): void;
  /** After `settleEarlier`: no earlier try has come through, and this one can go on. */
  onSettled(): void;
}

/** The booking of one wizard. A doubt that an earlier wizard has left about this doctor is settled first. */
export function useBooking(doctorId: DoctorId, { onBooked, onNotBooked, onSettled }: Outcomes) {
  const [appointment, setAppointment] = useState<Booked | null>(null);
  const [wasNotDone, setWasNotDone] = useState(false);
  const held = useHeldRecord();
  const doubt = useDoubt(bookOnce, doctorId);
  const navigation = useNavigation();
  const listeners: WriteListeners<[Try<BookAppointmentRequest>], Booked> = {
    // Who waits for it sees the page that tells it.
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
    // Looking for the earlier tries is a part of the new one.
    if (earlier.busy) return 'sending';
    return doubt.status === 'notDone' && !wasNotDone ? 'ready' : (doubt.status ?? 'ready');
  }
  const status = statusNow();

  return {
    status,
    isBusy: busy || status === 'sending' || status === 'checking',
    /** The server's record of it, once booked. */
    appointment,
    holdsRecord: !!held.record,
    send: (request: BookAppointmentRequest) => send(withRecord(request)),
    checkAgain: () => doubt.check && send(withRecord(doubt.check)),
    /** An unanswered try may have gone through since, and be what has taken the slot. */
    settleEarlier: () => (doubt.check ? earlier.send(withRecord(doubt.check)) : onSettled()),
  };
}

export type Booking = ReturnType<typeof useBooking>;
