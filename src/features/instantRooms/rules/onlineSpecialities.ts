import type { CountedSpeciality } from '@/features/discovery/shared/SpecialityGrid';
import type { InstantSpecialtyCount, Speciality } from '@/records';

/** The specialities in which a doctor can be seen now, in the order of `counts`. */
export const onlineSpecialities = (
  counts: InstantSpecialtyCount[],
  catalogue: Speciality[],
): CountedSpeciality[] =>
  counts.flatMap(({ specialty_id, doctorCount }) => {
    const speciality = doctorCount > 0 && catalogue.find(({ id }) => id === specialty_id);
    if (!speciality) return [];
    const { id, name, icon } = speciality;
    return { specialityId: id, specialityName: name, specialityIcon: icon, numOfDoctors: doctorCount };
  });
