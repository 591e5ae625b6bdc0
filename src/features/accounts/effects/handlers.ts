import { accountChanges } from './accountChanges';
import { language } from './changeLanguage';
import { session } from './session';

export const lastingAccountsHandlers = [...session, ...language];
export const accountsHandlers = accountChanges;
