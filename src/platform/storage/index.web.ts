/*
 * Keeps the app's general browser storage in a part named apart from "secure".
 */
import { storagePart } from '../browser/storagePart.web';

export const storage = storagePart('app');
