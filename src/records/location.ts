/*
 * Describes a country as code and name, and Arabic country names.
 */
import type { CountryCode } from './scalars';

export interface LocationRecord {
  country_code: CountryCode;
  country_name: string;
}
export type CountryNames = Array<{ translations: { ara: { common: string } } }>;
