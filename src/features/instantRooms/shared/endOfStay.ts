import { getAppointmentStatus } from '@/features/appointments/shared/statusLabels';
import { t } from '@/foundation/i18n';
import type { PatientStay } from '../state/patientStay';

/** Why nothing more comes of a stay. Without a word from the room nobody knows that it was the doctor. */
export function reasonOfEnd({ stage, record, isDoctorAway }: PatientStay) {
  if (record?.decline_reason) return record.decline_reason;
  if (stage === 'declined') return t('notificationsScr:appointmentRejected');
  return isDoctorAway ? t('AppointmentDetails:doctorLeft') : getAppointmentStatus(record?.status);
}
