import { storagePart } from '../browser/storagePart.web';

/** A browser has no keychain. Only demo sessions ever lie here. */
export const secureStorage = storagePart('secure');
