/** A clinic's texts come in English and Arabic, and the server may have only one of the two. */
import { isRTL } from '@/foundation/i18n';

type Named = { name?: string | null; nameAr?: string | null };
type NamedEntry = { clinicNameEn?: string | null; clinicNameAr?: string | null };

export const clinicName = ({ name, nameAr }: Named) => (isRTL ? nameAr || name : name || nameAr) ?? '';

/** The clinic's name in a doctor's summary or in a slot. */
export const entryName = (entry: NamedEntry) =>
  clinicName({ name: entry.clinicNameEn, nameAr: entry.clinicNameAr });

export const cityName = (address?: { city?: string; cityAr?: string } | null) =>
  (isRTL && address?.cityAr) || address?.city || '';
