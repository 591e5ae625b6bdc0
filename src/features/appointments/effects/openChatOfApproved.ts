import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { appointmentChatOpening } from '@/features/chat/state/appointmentChat';
import { t } from '@/foundation/i18n';
import { runAsStep } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { AboutAppointment } from '../state/appointmentRequests';

/** The doctor may be anywhere when this fails, so the toast names the appointment. Its page offers another try. */
export function* openChatOfApproved({ appointmentId }: AboutAppointment): SagaIterator {
  try {
    yield call(() => runAsStep(appointmentChatOpening, { appointmentId }));
  } catch {
    showToast(
      'error',
      `${t('AppointmentDetails:appointmentId')} ${appointmentId}: ${t('AppointmentDetails:chatNotOpened')}`,
    );
  }
}
