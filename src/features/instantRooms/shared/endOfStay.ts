import { getAppointmentStatus } from '@/features/appointments/shared/statusLabels';
import { t } from '@/foundation/i18n';
import type { PatientStay } from '../state/patientStay';

/** Why nothing more comes of a stay. Without a word from the room nobody knows that it was the doctor. */
export const reasonOfEnd = ({ stage, record, isDoctorAway }: PatientStay) =>
  stage === 'declined'
    ? (record?.decline_reason ?? '')
    : isDoctorAway
      ? t('AppointmentDetails:doctorLeft')
      : getAppointmentStatus(record?.status);

/** The fee of a call is the doctor's, and that of one which the patient has missed may be. */
export const isFeeReturned = ({ record }: PatientStay) => record?.status !== 106 && record?.status !== 107;
