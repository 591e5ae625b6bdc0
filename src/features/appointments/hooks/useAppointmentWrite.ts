import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { failureText, type ErrorRecord } from '@/foundation/api';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Made, Operation } from '@/foundation/request';
import { logEvent } from '@/platform/analytics';
import type { AppointmentId } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite, type WriteListeners } from '@/store/useWrite';

interface Report {
  done?: TranslationKey;
  /** Says that an earlier try, whose answer was lost, has gone through after all. */
  doneBefore?: TranslationKey;
  failed?: TranslationKey | ((failure: unknown) => string);
  /** The change's name in the analytics. */
  event?: string;
  onSuccess?: () => void;
}

type Passed<Payload, Data> = Pick<WriteListeners<[Payload], Data>, 'draftKey' | 'onChangedMeanwhile'>;

/** Sends a patient's or doctor's change of an appointment, and tells the outcome in a toast. */
export function useAppointmentWrite<Payload, Data>(
  write: Operation<Payload, Data>,
  appointmentId: AppointmentId,
  {
    done = 'Generic:success',
    doneBefore = 'AppointmentDetails:doneByEarlierTry',
    failed = 'Generic:error',
    event,
    onSuccess,
    ...passed
  }: Report & Passed<Payload, Data> = {},
) {
  const role = useAppSelector((state) =>
    state.LoginReducer.userRole === 'ROLE_DOCTOR' ? 'Doctor' : 'Patient',
  );
  const isInView = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInView.current = true;
      return () => void (isInView.current = false);
    }, []),
  );
  /** If the page has been left, the toast names the appointment: it could seem to be about another one. */
  const told = (text: string) =>
    isInView.current ? text : `${t('AppointmentDetails:appointmentId')} ${appointmentId}: ${text}`;

  function wordFailure(failure: unknown) {
    if (typeof failed === 'function') return failed(failure);
    return (failure as ErrorRecord).unchecked ? failureText(failure) : t(failed);
  }

  return useWrite(write, {
    ...passed,
    successText: (data) => told(t((data as Made<Data> | null)?.byEarlierTry ? doneBefore : done)),
    errorText: (failure) => told(wordFailure(failure)),
    onSuccess() {
      if (event) logEvent('appointment_action', { type: event, role });
      onSuccess?.();
    },
  });
}
