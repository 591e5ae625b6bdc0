import type { Role, Usd } from '@/records';
import { t } from '../i18n';

export { getCancellationReasonArabic } from './getCancellationReasonArabic';

export interface PriceSetting {
  country_code: string;
  /** Dinars for a dollar. */
  exchangeRate: number;
  /** Percent added to fees in the user's country. */
  countryRate: number;
  userRole: Role | null;
}

let readSetting = (): PriceSetting => ({
  country_code: 'LY',
  exchangeRate: 5,
  countryRate: 0,
  userRole: null,
});

/** The store hands us this function. So prices follow the store, though this folder must not import it. */
export function readPricesFrom(reader: () => PriceSetting) {
  readSetting = reader;
}

/** Rounds up to the next half. 100 dollars at 4.11 are 411.5 dinars, since the product comes out just above 411. */
const roundedUp = (amount: number, decimals = 1) => (0.5 * Math.ceil(amount / 0.5)).toFixed(decimals);

/** The texts of amounts by one setting. A page takes them from `usePrices`, so that it follows a new rate. */
export function pricesBy({ country_code, exchangeRate, countryRate, userRole }: PriceSetting) {
  return {
    /** Words dollars as the user pays them: in Libya in dinars. `rate` is the one recorded with an appointment. */
    text(
      amount: Usd | string | null | undefined,
      decimals = 1,
      withCurrency = true,
      applyCountryRate = true,
      withSpace = true,
      rate?: number | null,
    ): string {
      if (amount == null || amount === '' || !Number.isFinite(Number(amount))) return '';
      const dollars = Number(amount);
      const base = applyCountryRate ? dollars * (countryRate / 100) + dollars : dollars;
      if (country_code !== 'LY') return `${withCurrency ? '$' : ''}${roundedUp(base, decimals)}`;
      return `${roundedUp(base * (rate || exchangeRate), decimals)}${withSpace ? ' ' : ''}${withCurrency ? t('Wallet:lyd') : ''}`;
    },

    /** The amount of a wallet transaction, at the rate of the day on which it was posted. */
    posted(amount: Usd | string, rate: number): string {
      const dollars = `$${roundedUp(Number(amount))}`;
      const dinars = `${roundedUp(Number(amount) * rate)} LYD`;
      if (country_code !== 'LY' || !userRole) return dollars;
      return userRole === 'ROLE_DOCTOR' ? `${dollars} x ${rate} ($ to LYD) = ${dinars}` : dinars;
    },
  };
}

export type Prices = ReturnType<typeof pricesBy>;

export const getPriceText = (...amount: Parameters<Prices['text']>) =>
  pricesBy(readSetting()).text(...amount);
export const getPriceTextPosted = (...amount: Parameters<Prices['posted']>) =>
  pricesBy(readSetting()).posted(...amount);
