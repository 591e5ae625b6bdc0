/** Turns the entries of the server's lists into choices with a name in the user's language. */
import { isRTL } from '@/foundation/i18n';
import type { MedicationFrequency, MedicationRoute, NamedBoth } from '@/records';

export interface PrescriptionLookupItem {
  id: number;
  name: string;
  /** Brands and routes: the choice "Other", for which the doctor types a name. */
  isOther?: boolean;
  /** Duration units: offered only when the app runs in Arabic. */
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
