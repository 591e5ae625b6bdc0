import { shelfStorage } from '../browser/shelfStorage.web';

/** A browser has no keychain. Only demo sessions ever lie here. */
export const secureStorage = shelfStorage('secure');
