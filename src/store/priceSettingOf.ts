/*
 * Picks what price formatting depends on out of two slices. The object is new at each call, so
 * `usePrices` compares it shallowly.
 */
import type { PriceSetting } from '@/foundation/format/PriceUtils';
import type { RootState } from './rootReducer';

export const priceSettingOf = ({ LocalizationReducer: held, LoginReducer }: RootState): PriceSetting => ({
  country_code: held.country_code,
  exchangeRate: held.exchangeRate,
  countryRate: held.countryRate,
  userRole: LoginReducer.userRole,
});
