import type { TranslationKey } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import * as CommonScreens from '../screens/CommonScreens';
import { back, type StackRoute } from './StackRoute';

export const topUpPage = (title: TranslationKey) =>
  ({ header: back(title, { white: true }), page: COLORS.PRIMARY, role: 'ROLE_PATIENT' }) as const;

/** Ways to top up. The booking's stack has these pages too, so that Back leads from them to its checkout. */
export const topUpRoutes: StackRoute[] = [
  {
    name: 'AddCreditiCash',
    screen: () => CommonScreens.AddCreditiCashScreen,
    ...topUpPage('Wallet:addCreditiCash'),
  },
  {
    name: 'AddCreditSadad',
    screen: () => CommonScreens.AddCreditSadadScreen,
    ...topUpPage('Wallet:addCreditSadad'),
  },
  {
    name: 'AddCreditStripe',
    screen: () => CommonScreens.AddCreditStripeScreen,
    ...topUpPage('Wallet:creditCard'),
  },
];
