import type { CountryCode, Lyd, Usd } from '@/records';
import type { Cents, Price } from './State';

export const DINARS_PER_DOLLAR = 4.85;

export const toCents = (dollars: Usd): Cents => Math.round(dollars * 100);
export const toDollars = (cents: Cents): Usd => cents / 100;
/** Rounds down, because the app rounds up and would otherwise show a top-up of 50 dinars as 50.5. */
export const dinarsToCents = (dinars: Lyd): Cents => Math.floor((dinars * 100) / DINARS_PER_DOLLAR + 1e-6);

/** Percent added to the fees of patients in this country. */
export const countryRate = (country: CountryCode) => (country === 'TN' ? 10 : 0);

export const priceOf = (doctorFee: Cents, country: CountryCode, bookingCommission: Cents): Price => ({
  doctorFee,
  countrySurcharge: Math.round((doctorFee * countryRate(country)) / 100),
  bookingCommission,
});

export const totalOf = (price: Price) => price.doctorFee + price.countrySurcharge + price.bookingCommission;
