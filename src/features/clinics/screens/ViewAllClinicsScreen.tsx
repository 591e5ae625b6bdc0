/*
 * Offers a doctor the clinics that he can still apply to. Two reads are merged into one, which
 * ViewMyClinic draws like a single list. A press there comes back with the clinic and the profile
 * id, and sends the application.
 */
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { useRead } from '@/store/useRead';
import { useWrite } from '@/store/useWrite';
import { useDoctorClinics } from '../hooks/useDoctorClinics';
import { addClinicForDoctor, newClinics } from '../state/memberships';
import { ViewMyClinic } from './ViewMyClinic';

export function ViewAllClinicsScreen() {
  const own = useDoctorClinics();
  const others = useRead(newClinics, (state) => state.GetNewClinicsReducer, undefined, { when: 'focused' });
  const { send, busy } = useWrite(addClinicForDoctor, {
    successText: t('Generic:success'),
    errorText: ownFailureText,
  });

  const ownIds = new Set(own.data?.map(({ id }) => id));
  // With own clinics 1 and 2, new clinics 2 and 3 leave only 3. There is no data until both reads
  // have some, or own clinics could slip in.
  const offered = {
    // The server may list some of the doctor's own clinics as new.
    data: own.data && others.data && others.data.filter(({ id }) => !ownIds.has(id)),
    loading: own.loading || others.loading,
    failed: own.failed || others.failed,
    reload() {
      others.reload();
      own.reload();
    },
  };
  return (
    <ViewMyClinic
      applyClinic
      clinics={offered}
      busy={busy}
      onPress={({ id }, profileId) => send({ clinicId: id, profileId })}
    />
  );
}
