import { t } from '@/foundation/i18n';
import type { Usd } from '@/records';

/** What a doctor names fees in: dinars in Libya, dollars elsewhere. */
export interface Currency {
  inDinars: boolean;
  perDollar: number;
}

export const DOLLARS: Currency = { inDinars: false, perDollar: 1 };

export const toDollars = (amount: number, { perDollar }: Currency): Usd =>
  Math.round((amount / perDollar) * 10) / 10;

function moneyText(amount: number | null | undefined, { inDinars }: Pick<Currency, 'inDinars'>) {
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
