import type { LangKey } from '@/records';

/** Each language by its own name, so that it is found from the other. */
export const languageNames: Record<LangKey, string> = { en: 'English', ar: 'العربية' };
