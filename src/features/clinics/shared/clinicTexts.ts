/** A clinic's texts come in pairs, and the server may have one of the two only. */
import { isRTL } from '@/foundation/i18n';

type Named = { name?: string | null; nameAr?: string | null };
type NamedEntry = { clinicNameEn?: string | null; clinicNameAr?: string | null };

export const clinicName = ({ name, nameAr }: Named) => (isRTL ? nameAr || name : name || nameAr) ?? '';

/** Of a clinic inside a doctor's summary, or of one of its slots. */
export const entryName = (entry: NamedEntry) =>
  clinicName({ name: entry.clinicNameEn, nameAr: entry.clinicNameAr });

export const cityName = (address?: { city?: string; cityAr?: string } | null) =>
  (isRTL && address?.cityAr) || address?.city || '';
