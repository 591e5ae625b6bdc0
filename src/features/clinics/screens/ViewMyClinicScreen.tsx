/*
 * Shows the doctor's own clinics, where a press leaves an accepted clinic or joins one that is
 * not.
 */
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { useWrite } from '@/store/useWrite';
import { useDoctorClinics } from '../hooks/useDoctorClinics';
import { DoctorClinicStatus } from '../state/DoctorClinicStatus';
import { updateDoctorClinicStatus } from '../state/memberships';
import { ViewMyClinic } from './ViewMyClinic';

const { ACCEPTED, DECLINE_DOCTOR } = DoctorClinicStatus;

export function ViewMyClinicScreen() {
  const clinics = useDoctorClinics();
  const { send, busy } = useWrite(updateDoctorClinicStatus, {
    successText: t('Generic:success'),
    errorText: ownFailureText,
  });
  // A doctorStatus of 1 sends 12, and another one, such as 3 or 12, sends 1. So the same button
  // leaves and joins again.
  return (
    <ViewMyClinic
      clinics={clinics}
      busy={busy}
      onPress={({ id: clinicID, doctorStatus }, profileId) =>
        send({ clinicID, Status: doctorStatus === ACCEPTED ? DECLINE_DOCTOR : ACCEPTED, profileId })
      }
    />
  );
}
