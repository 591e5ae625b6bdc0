import type { IllustrationName } from '@/components/Illustration';
import { withQuery } from '@/foundation/api';
import { BuildConfig } from '@/foundation/config/BuildConfig';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import type { TranslationKey } from '@/foundation/i18n';

export interface ChargeMethod {
  label: TranslationKey;
  logo: IllustrationName;
  /** A route of the app, or one of two pages outside it. */
  opens: 'AddCreditiCash' | 'AddCreditSadad' | 'AddCreditStripe' | 'localCardPage' | 'requestForm';
}

/** This page gets the session token in its address, so we offer it only in development and over https. */
const hasLocalCardPage = () =>
  BuildConfig.environment === 'Development' && ServiceConfig.LOCAL_CARD_WEB_URL.startsWith('https://');

export const localCardPage = (token: string) =>
  withQuery(`${ServiceConfig.LOCAL_CARD_WEB_URL}/patient/local-card-deposit`, {
    route: '/patient/wallet',
    token,
  });

export function chargeMethods(country_code: string | null) {
  const inLibya = country_code === 'LY';
  const methods: (ChargeMethod | false)[] = [
    inLibya && { label: 'Wallet:iCash', logo: 'iCash', opens: 'AddCreditiCash' },
    inLibya && { label: 'Wallet:sadad', logo: 'sadad', opens: 'AddCreditSadad' },
    { label: 'Wallet:creditCard', logo: 'creditCard', opens: 'AddCreditStripe' },
    hasLocalCardPage() && { label: 'Wallet:payLocalBank', logo: 'localCard', opens: 'localCardPage' },
    inLibya && { label: 'Wallet:otherPayments', logo: 'otherPayments', opens: 'requestForm' },
  ];
  return methods.filter((method) => !!method);
}
