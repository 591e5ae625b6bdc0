import { t, type TranslationKey } from '@/foundation/i18n';

/** A sentence after the name of the file that it is about. The name is isolated: it may run the other way. */
export const aboutFile = (name: string, sentence: TranslationKey) => `\u2068${name}\u2069: ${t(sentence)}`;
