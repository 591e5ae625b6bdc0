import { searchable } from '@/foundation/format/searchable';
import type { SpecialityWithDoctorCount } from '@/records';

const MENTAL_HEALTH = ['Mental Health', 'الصحة النفسية'];
export const isMentalHealth = (specialityName: string) => MENTAL_HEALTH.includes(specialityName);

/** The server's list as the grid shows it: Mental Health swapped to the front, narrowed by the search text. */
export function shownSpecialities(all: SpecialityWithDoctorCount[], search: string) {
  const list = all.filter((entry) => entry.specialityName != null && entry.numOfDoctors != null);
  const place = list.findLastIndex((entry) => isMentalHealth(entry.specialityName));
  const [first, mentalHealth] = [list[0], list[place]];
  if (first && mentalHealth) [list[0], list[place]] = [mentalHealth, first];
  return list.filter((entry) => searchable(entry.specialityName).includes(searchable(search)));
}
