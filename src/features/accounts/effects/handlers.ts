import { accountChanges } from './accountChanges';
import { language } from './changeLanguage';
import { keepWords } from './keepWords';
import { session } from './session';
import { endExpiredSession, endRefusedSession } from './sessionEnd';

export const lastingAccountsHandlers = [...session, ...language];
export const accountsHandlers = [...accountChanges, endRefusedSession, endExpiredSession, keepWords];
