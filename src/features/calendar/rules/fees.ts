import { t } from '@/foundation/i18n';
import type { CalendarItem } from '@/foundation/routes';
import type { Usd } from '@/records';

/** The currency in which a doctor names fees: dinars in Libya, dollars elsewhere. */
export interface Currency {
  inDinars: boolean;
  perDollar: number;
}

export const DOLLARS: Currency = { inDinars: false, perDollar: 1 };

export const toDollars = (amount: number, { perDollar }: Currency): Usd =>
  Math.round((amount / perDollar) * 10) / 10;

/** An entry's fee in the doctor's currency. An appointment keeps the rate of the day on which it was booked. */
export function feeIn(
  { inDinars, perDollar }: Currency,
  { fee, appointmentGeneralMeta }: Pick<CalendarItem, 'fee' | 'appointmentGeneralMeta'>,
) {
  const bookingRate = inDinars && appointmentGeneralMeta?.currencyUsedMeta?.currentUSDToLYDRate;
  return fee && fee * (bookingRate || perDollar);
}

export function moneyText(amount: number | null | undefined, { inDinars }: Pick<Currency, 'inDinars'>) {
  if (amount == null) return '';
  if (amount === 0) return t('doctorProfile:free');
  return inDinars ? `${amount.toFixed(1)} ${t('Wallet:lyd')} ` : `$${amount.toFixed(1)}`;
}

/** A fee and the doctor's share of it. What is not known stays blank. */
export const feeTexts = (
  fee: number | null | undefined,
  commissionRate: number | null | undefined,
  currency: Pick<Currency, 'inDinars'>,
) => ({
  fee: moneyText(fee, currency),
  share: moneyText(
    fee == null || commissionRate == null ? null : fee - (fee * commissionRate) / 100,
    currency,
  ),
});
