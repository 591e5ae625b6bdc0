import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { bookAppointmentAction, bookAppointmentSuccessOrErrorToggleAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { useOutcome } from '@/store/useOutcome';
import { isInDoubt, type BookingAnswer } from '../state/bookOnce';
import type { BookAppointmentRequest, UnansweredBooking } from '../types';

/** "notBooked": a try got no answer and left no appointment. "unknown": even that could not be found out. */
export type BookingStatus = 'ready' | 'sending' | 'refused' | 'notBooked' | 'unknown' | 'checking' | 'booked';

interface Outcomes {
  onBooked(): void;
  onRefused(failure: unknown): void;
}

/** The booking of one wizard: one request at a time, and only its own outcome. */
export function useBooking({ onBooked, onRefused }: Outcomes) {
  const dispatch = useDispatch();
  const slice = useAppSelector((state) => state.AppointmentBookingReducer);
  const [status, setStatus] = useState<BookingStatus>('ready');
  const [appointment, setAppointment] = useState<BookingAnswer | null>(null);
  const [unanswered, setUnanswered] = useState<UnansweredBooking[]>([]);
  // Two taps can arrive before the button is drawn disabled.
  const underWay = useRef(false);
  const isBusy = status === 'sending' || status === 'checking';

  function start(request?: BookAppointmentRequest) {
    if (underWay.current || slice.isBookAppointmentLoading) return;
    underWay.current = true;
    dispatch(bookAppointmentAction(request ? { ...request, unanswered } : { unanswered }));
    setStatus(request ? 'sending' : 'checking');
  }

  useOutcome({
    success: slice.bookAppointmentSuccess,
    error: slice.bookAppointmentError,
    toggle: bookAppointmentSuccessOrErrorToggleAction,
    mine: isBusy,
    onSuccess() {
      setAppointment(slice.bookAppointmentData);
      setStatus('booked');
      onBooked();
    },
    onError() {
      const failure = slice.bookAppointmentErrorMessage;
      underWay.current = false;
      if (isInDoubt(failure)) {
        setUnanswered(failure.unanswered);
        setStatus(failure.checked ? 'notBooked' : 'unknown');
      } else {
        setStatus('refused');
        onRefused(failure);
      }
    },
  });

  return {
    status,
    isBusy,
    /** The server's record of it, once booked. */
    appointment,
    send: (request: BookAppointmentRequest) => start(request),
    checkAgain: () => start(),
  };
}

export type Booking = ReturnType<typeof useBooking>;
