import { useAppSelector } from '@/store/useAppSelector';
import { useRead } from '@/store/useRead';
import { addableSpecialities } from '../rules/addableSpecialities';
import { useDoctorProfile } from '../shared/useDoctorProfile';
import { allSpecialities } from '../state/doctorSpeciality';

/** The doctor's profile and the specialities that can still be added to it, as one read. */
export function useSpecialityChoices(isPrimary: 0 | 1) {
  const own = useDoctorProfile();
  const isHeld = useAppSelector((state) => !!state.DoctorSpecialityReducer.allSpecialities?.length);
  const catalogue = useRead(allSpecialities, (state) => state.DoctorSpecialityReducer, undefined, {
    when: isHeld ? 'missing' : 'opened',
  });

  return {
    data:
      own.data && catalogue.data?.length
        ? { profile: own.data, choices: addableSpecialities(catalogue.data, own.data, isPrimary) }
        : null,
    // An empty catalogue is a fault of the server's, and must not tell the doctor that he holds every speciality.
    failed: own.failed || (!isHeld && !catalogue.loading && (catalogue.failed || !!catalogue.data)),
    reload() {
      if (own.failed) own.reload();
      if (!isHeld) catalogue.reload();
    },
  };
}
