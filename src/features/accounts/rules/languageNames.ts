import type { LangKey } from '@/records';

/** Each language's own name for itself, so that its speakers find it while the app speaks the other one. */
export const languageNames: Record<LangKey, string> = { en: 'English', ar: 'العربية' };
