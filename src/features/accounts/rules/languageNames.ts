import type { LangKey } from '@/records';

/** Each language's own name for itself, so that its speakers find it while the app is in the other one. */
export const languageNames: Record<LangKey, string> = { en: 'English', ar: 'العربية' };
