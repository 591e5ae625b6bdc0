import { now } from '@/foundation/clock';
import { latinDigits } from '@/foundation/format/latinDigits';
import { t } from '@/foundation/i18n';
import type { DoctorProfile, DoctorSpeciality } from '@/records';
import { childrenOf, holdingOf } from './qualifications';

const FIRST_YEAR = 1950;

interface YearBounds {
  earliest?: number | null;
  latest?: number;
}

/** The digits for a year's field, or undefined for a text that the field must not take. */
export function typedYear(text: string) {
  const digits = latinDigits(text).trim();
  return /^\d*$/.test(digits) ? digits : undefined;
}

/** The message about a wrong year, or "". An empty field gets none. */
export function yearError(year: string, { earliest, latest = Infinity }: YearBounds = {}) {
  if (year === '') return '';
  const first = Math.max(earliest ?? 0, FIRST_YEAR);
  const last = Math.min(latest, new Date(now()).getFullYear());
  if (Number(year) >= first && Number(year) <= last) return '';
  if (earliest && Number(year) < first) return `${t('professionalProfile:secondaryUpdate')} ${first}`;
  return `${t('professionalProfile:yearValidate').replace(String(FIRST_YEAR), String(first))} ${last}`;
}

/** The earliest and the latest year that a speciality may have: no sub-speciality is older than its primary one. */
export function yearBounds(
  profile: Pick<DoctorProfile, 'specialities'>,
  holding: Pick<DoctorSpeciality, 'specialityId' | 'primarySpecialityId'>,
): YearBounds {
  return {
    earliest: holdingOf(profile, holding.primarySpecialityId)?.years,
    latest: Math.min(...childrenOf(profile, holding).map(({ years }) => years || Infinity)),
  };
}
