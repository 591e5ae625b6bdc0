import { getAppointmentStatus } from '@/features/appointments/shared/statusLabels';
import { t } from '@/foundation/i18n';
import type { PatientStay } from '../state/patientStay';

/** Why nothing more comes of a stay. Without a word from the room nobody knows that it was the doctor. */
export const reasonOfEnd = ({ stage, record, isDoctorAway }: PatientStay) =>
  stage === 'declined'
    ? record?.decline_reason || t('notificationsScr:appointmentRejected')
    : isDoctorAway
      ? t('AppointmentDetails:doctorLeft')
      : getAppointmentStatus(record?.status);

/** That of a call which the patient has missed may be the doctor's. */
export const isFeeReturned = ({ record }: PatientStay) => record?.status !== 107;
