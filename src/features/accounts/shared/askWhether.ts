import { t, type TranslationKey } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/** Goes on if there are no `losses`, or if the user agrees to them. The button that goes on shows the `label`. */
export function askWhether(losses: TranslationKey[], label: TranslationKey, goOn: () => void) {
  if (losses.length === 0) return goOn();
  alert(t('Alert:warning'), losses.map((text) => t(text)).join('\n\n'), [
    { text: t('Alert:cancel'), style: 'cancel' },
    { text: t(label), style: 'destructive', onPress: goOn },
  ]);
}
