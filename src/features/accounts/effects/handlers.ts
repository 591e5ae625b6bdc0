import { accountChanges } from './accountChanges';
import { language } from './changeLanguage';
import { session } from './session';
import { endExpiredSession, endRefusedSession } from './sessionEnd';

export const lastingAccountsHandlers = [...session, ...language];
export const accountsHandlers = [...accountChanges, endRefusedSession, endExpiredSession];
