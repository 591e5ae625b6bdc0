import { t, type TranslationKey } from '@/foundation/i18n';

/** A file's name, then a sentence about it. Invisible marks isolate the name, which may run the other way. */
export const aboutFile = (name: string, sentence: TranslationKey) => `\u2068${name}\u2069: ${t(sentence)}`;
