import { failureText, type ErrorRecord } from '@/foundation/api';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Made, Operation } from '@/foundation/request';
import { logEvent } from '@/platform/analytics';
import type { AppointmentId } from '@/records';
import { useWrite } from '@/store/useWrite';
import { useOutcomeText } from './useOutcomeText';

interface Report {
  done?: TranslationKey;
  failed?: TranslationKey;
  /** Its name in the analytics. */
  event?: string;
  onSuccess?: () => void;
}

/** One of the doctor's changes of an appointment, with its toasts. */
export function useDoctorWrite<Payload, Data>(
  write: Operation<Payload, Data>,
  appointmentId: AppointmentId,
  { done = 'Generic:success', failed = 'Generic:error', event, onSuccess }: Report = {},
) {
  const worded = useOutcomeText(appointmentId);
  return useWrite(write, {
    successText: (data) =>
      worded(t((data as Made<Data>).byEarlierTry ? 'AppointmentDetails:doneByEarlierTry' : done)),
    errorText: (failure) => worded((failure as ErrorRecord).unchecked ? failureText(failure) : t(failed)),
    onSuccess() {
      if (event) logEvent('appointment_action', { type: event, role: 'Doctor' });
      onSuccess?.();
    },
  });
}
