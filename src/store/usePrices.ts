import { shallowEqual } from 'react-redux';
import { pricesBy } from '@/foundation/format/PriceUtils';
import { priceSettingOf } from './priceSettingOf';
import { useAppSelector } from './useAppSelector';

/** Formats amounts of money. The component is drawn again when the country or a rate has changed. */
export const usePrices = () => pricesBy(useAppSelector(priceSettingOf, shallowEqual));
