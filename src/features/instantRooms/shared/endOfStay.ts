import { getAppointmentStatus } from '@/features/appointments/shared/statusLabels';
import { t } from '@/foundation/i18n';
import type { PatientStay } from '../state/patientStay';

/** Why the stay has ended. Unless the room has told us, we don't know that the doctor has left. */
export function reasonOfEnd({ stage, record, isDoctorAway }: PatientStay) {
  if (record?.decline_reason) return record.decline_reason;
  if (stage === 'declined') return t('notificationsScr:appointmentRejected');
  return isDoctorAway ? t('AppointmentDetails:doctorLeft') : getAppointmentStatus(record?.status);
}
