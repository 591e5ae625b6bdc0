import { handleLatest } from '@/foundation/request';
import { promoCode } from '../state/promoCode';

export const watchValidatePromoCode = () => handleLatest(promoCode);
