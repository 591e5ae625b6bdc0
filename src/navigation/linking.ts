import { deviceStorage, type StorageKey } from '@/foundation/storage/deviceStorage';
import { links } from '@/platform/links';
import { openOnTop } from './openOnTop';

const PROMO_LINK = /^demo:\/\/app\/LogIn\/([^/?#]+)\/?(?:[?#].*)?$/;

export const setItemsForAsync = (key: StorageKey, value: unknown) =>
  deviceStorage.set(key, JSON.stringify(value)).catch(() => console.warn(`"${key}" was not stored`));

/** Stores the promotion code of a link for the next booking. Returns whether the link had one. */
function keepPromoCode(address: string | null) {
  const code = PROMO_LINK.exec(address ?? '')?.[1];
  if (!code) return false;
  try {
    setItemsForAsync('promo', decodeURIComponent(code));
    // A code expires after an hour in the background. For a new code that hour starts afresh.
    deviceStorage.remove('timeForPromo').catch(console.warn);
    return true;
  } catch {
    return false;
  }
}

/**
 * The app's one link, "demo://app/LogIn/<code>". We don't hand it to the navigation container, which
 * would open any route that an address names, and in a browser would rewrite the page's address.
 */
export const linking = {
  /** Returns the function that stops listening. */
  listen() {
    links.getLaunchAddress().then(keepPromoCode, () => console.warn('The launch address could not be read'));
    return links.onAddress((address) => {
      if (keepPromoCode(address)) openOnTop('Login');
    });
  },
};
