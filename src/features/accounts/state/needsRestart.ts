import { isRTL } from '@/foundation/i18n';
import type { LangKey } from '@/records';

/** The layout turns round only when the app starts. */
export const needsRestart = (lang: LangKey) => (lang === 'ar') !== isRTL;
