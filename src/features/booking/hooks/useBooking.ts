import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useHeldRecord } from '@/features/healthRecords/shared/useHeldRecord';
import { failureText, isInDoubt } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { DoctorId } from '@/records';
import { useDoubt } from '@/store/useDoubt';
import { useWrite } from '@/store/useWrite';
import { bookAppointment, bookOnce, type Booked } from '../state/bookAppointment';
import type { BookAppointmentRequest } from '../state/types';

/** "notDone": a try got no answer and left no appointment. "unknown": even that could not be found out. */
type BookingStatus = 'ready' | 'sending' | 'notDone' | 'unknown' | 'checking' | 'booked';

interface Outcomes {
  onBooked?(): void;
  /** Refused, or not to be found after a lost answer. */
  onNotBooked(refusal?: unknown): void;
}

/** The booking of one wizard. A doubt that an earlier wizard has left about this doctor is settled first. */
export function useBooking(doctorId: DoctorId, { onBooked, onNotBooked }: Outcomes) {
  const [appointment, setAppointment] = useState<Booked | null>(null);
  const [wasNotDone, setWasNotDone] = useState(false);
  const held = useHeldRecord();
  const doubt = useDoubt(bookOnce, doctorId);
  const navigation = useNavigation();
  const { send, busy } = useWrite(bookAppointment, {
    // Who waits for it sees the page that tells it.
    successText: () => (navigation.isFocused() ? undefined : t('AppointmentsScreen:bookSuccess')),
    errorText: (failure) => (isInDoubt(failure) ? failureText(failure) : t('Generic:error')),
    onSuccess(booked) {
      setAppointment(booked);
      held.forget();
      onBooked?.();
    },
    onError(failure) {
      setWasNotDone(isInDoubt(failure));
      onNotBooked(isInDoubt(failure) ? undefined : failure);
    },
  });
  const [wizard] = useState(() => Math.random().toString(36));
  const sendWithRecord = (request: BookAppointmentRequest) =>
    send({ ...request, genericData: held.record, wizard });

  const open = doubt.status === 'notDone' && !wasNotDone ? undefined : doubt.status;
  const status: BookingStatus = appointment ? 'booked' : (open ?? 'ready');
  return {
    status,
    isBusy: busy || status === 'sending' || status === 'checking',
    /** The server's record of it, once booked. */
    appointment,
    holdsRecord: !!held.record,
    send: sendWithRecord,
    checkAgain: () => doubt.check && sendWithRecord(doubt.check),
  };
}

export type Booking = ReturnType<typeof useBooking>;
