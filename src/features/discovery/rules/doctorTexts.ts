import { isRTL, t } from '@/foundation/i18n';
import type { DoctorDTO } from '@/records';

const yearsSince = (year: number, now: number) => new Date(now).getFullYear() - year;

/**
 * The text beside a doctor's stars: the years of practice from five on, else the number of ratings if there are
 * more than five, else "recently joined".
 */
export function standingText(doctor: Pick<DoctorDTO, 'yearOfExperience' | 'doctorRatingCount'>) {
  const [years, ratings] = [doctor.yearOfExperience ?? 0, doctor.doctorRatingCount ?? 0];
  if (years >= 5) return `(${years})`;
  return `(${ratings > 5 ? ratings : t('BookAppointment:recentlyJoined')})`;
}

/** How long a speciality has been practised, at least one year. Arabic has a word for each range. */
export function practiceText(sinceYear: number | null | undefined, now: number) {
  if (!sinceYear) return '';
  const years = Math.max(1, yearsSince(sinceYear, now));
  const word = years === 1 ? 'oneYear' : years === 2 ? 'twoYears' : years <= 10 ? 'fewYears' : 'manyYears';
  return `${years} ${t(`doctorProfile:${word}`)}`;
}

export function certificateAgeText(year: number | null | undefined, now: number) {
  if (!year) return '';
  const [years, word] = [yearsSince(year, now), t('doctorProfile:years')];
  return isRTL ? `${word} ${years}` : `${years} ${word}`;
}

/** Arabic takes the plural from three to ten only, and the English texts follow it. */
export const doctorCountText = (count: number) =>
  `${count} ${t(count >= 3 && count <= 10 ? 'registerScreen:userDoctors' : 'registerScreen:userDoctor')}`;
