import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { t } from '@/foundation/i18n';
import type { AppointmentId } from '@/records';

/**
 * Words the toast of a write: call it inside `successText` and `errorText`. An answer that comes after the page
 * was left names its appointment, or it would pass for news of the one on show.
 */
export function useOutcomeText(appointmentId: AppointmentId) {
  const isInView = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInView.current = true;
      return () => void (isInView.current = false);
    }, []),
  );
  return (text: string) =>
    isInView.current ? text : `${t('AppointmentDetails:appointmentId')} ${appointmentId}: ${text}`;
}
