import { shelfStorage } from '../browser/shelfStorage.web';

export const storage = shelfStorage('app');
