import { deviceStorage } from './deviceStorage';

/** The promotion code that a link has left on the device; "" when there is none. */
export async function storedPromoCode() {
  const code = (await deviceStorage.get('promo').catch(() => null))?.replace(/['"]/g, '');
  return !code || code === 'null' ? '' : code;
}
