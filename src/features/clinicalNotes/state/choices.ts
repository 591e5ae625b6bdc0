/** The entries of the server's lists, as a prescription's form and its readers name them. */
import { isRTL } from '@/foundation/i18n';
import type { MedicationFrequency, MedicationRoute, NamedBoth } from '@/records';

export interface PrescriptionLookupItem {
  id: number;
  name: string;
  /** Brands and routes: it stands for what the list lacks, and the doctor types the name. */
  isOther?: boolean;
  /** Duration units: offered in Arabic only. */
  isArabic?: boolean;
}

const OTHER = 'Other';
export const OTHER_ROUTE_ID = 1;

/** A missing translation falls back to the other language. */
export const namedChoice = ({ id, nameEn, nameAr }: NamedBoth, inArabic = isRTL): PrescriptionLookupItem => ({
  id,
  name: (inArabic ? nameAr || nameEn : nameEn || nameAr) ?? '',
});

export const brandChoice = (brand: NamedBoth, inArabic = isRTL): PrescriptionLookupItem => ({
  ...namedChoice(brand, inArabic),
  isOther: brand.nameEn === OTHER,
});

export const routeChoice = ({ id, name }: MedicationRoute): PrescriptionLookupItem => ({
  id,
  name: name ?? '',
  isOther: id === OTHER_ROUTE_ID || name === OTHER,
});

export const frequencyChoice = ({ id, name, nameAr }: MedicationFrequency, inArabic = isRTL) =>
  namedChoice({ id, nameEn: name, nameAr }, inArabic);
