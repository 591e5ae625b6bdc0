import { handle } from '@/foundation/request';
import { promoCode } from '../state/promoCode';

export const watchValidatePromoCode = () => handle(promoCode);
