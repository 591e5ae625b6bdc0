/*
 * Offers the app's languages as rows in a dialog and reports the pressed one through `setLang`. It
 * neither stores the choice nor hides itself after one: the parent owns both the visibility and
 * the effect of the choice. The close button and the dialog's own dismissal share `onHide`.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Dialog } from '@/components/Dialog';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, FONTS, SIZES } from '@/foundation/theme';
import type { LangKey } from '@/records';
import { languageNames } from '../rules/languageNames';

interface LanguageModalProps {
  visible: boolean;
  onHide: () => void;
  /**
   * Called at each press of a row, even for the language already in use, as no row is marked or
   * skipped.
   */
  setLang: (lang: LangKey) => void;
}

/**
 * The rows appear in this order. `as const` keeps each `lang` as the literal 'en' or 'ar' rather
 * than a string, which lets it index the names and fonts and be passed on as a LangKey.
 */
const ROWS = [
  { lang: 'en', flag: '🇺🇸' },
  { lang: 'ar', flag: '🇱🇾' },
] as const;

export function LanguageModal({ visible, onHide, setLang }: LanguageModalProps) {
  // Each name is drawn in the font of its own language, not that of the current one.
  return (
    <Dialog
      visible={visible}
      onDismiss={onHide}
      rise={SIZES.BASE * 8}
      label={t('settingsScreen:changeLanguage')}
      contentStyle={styles.card}
    >
      <Block row style={styles.top}>
        <Text h4 medium left secondary role="heading" style={styles.title}>
          {t('Language:favouriteLanguage')}
        </Text>
        <IconButton name="close" label={t('notificationsScr:close')} onPress={onHide} style={styles.close} />
      </Block>
      {ROWS.map(({ lang, flag }) => (
        <Touchable
          key={lang}
          role="button"
          aria-label={languageNames[lang]}
          onPress={() => setLang(lang)}
          style={styles.row}
        >
          <Text h3 ternary style={{ fontFamily: FONTS[lang].regular }}>
            {languageNames[lang]}
          </Text>
          <Text h1>{flag}</Text>
        </Touchable>
      ))}
    </Dialog>
  );
}

/**
 * `marginEnd` follows the layout direction, so the negative margin moves the close button towards
 * the outer edge in both languages.
 */
const styles = StyleSheet.create({
  card: { gap: SIZES.BASE * 0.75, paddingTop: SIZES.BASE / 2 },
  top: { alignItems: 'center' },
  title: { flex: 1 },
  close: { marginEnd: -SIZES.BASE / 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: SIZES.BASE * 3.5,
    paddingHorizontal: SIZES.BASE,
    borderWidth: 1,
    borderColor: COLORS.BORDER,
    borderRadius: SIZES.CARD_ROUNDED,
  },
});
