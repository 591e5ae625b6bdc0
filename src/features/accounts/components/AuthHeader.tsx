import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, FONTS, SIZES, Theme } from '@/foundation/theme';
import type { LangKey } from '@/records';
import { useStartTour } from '@/store/useStartTour';
import { changeLanguageAction } from '../state/languageActions';
import { askWhether } from '../shared/askWhether';
import { needsRestart } from '../state/needsRestart';
import { LanguageModal } from './LanguageModal';

interface AuthHeaderProps {
  /** A request is under way, which a restart in another language would cut off. */
  loading?: boolean;
  /** The page holds a form that would have to be filled in again after a restart in another language. */
  isFilled?: boolean;
}

/** The top row of the landing, login and registration pages: the language switch, and the guided tour. */
export function AuthHeader({ loading, isFilled }: AuthHeaderProps) {
  const dispatch = useDispatch();
  const [choosing, setChoosing] = useState(false);

  function handleLanguageChange(lang: LangKey) {
    setChoosing(false);
    const isLost = isFilled && needsRestart(lang);
    askWhether(isLost ? ['registerScreen:detailsWillBeLost'] : [], 'settingsScreen:changeLanguage', () =>
      dispatch(changeLanguageAction(lang, true)),
    );
  }

  const StartBottomStackTutorial = useStartTour();

  return (
    <Block row space="between" style={styles.row}>
      <Touchable
        role="button"
        aria-label={`${t('settingsScreen:changeLanguage')}, EN | عربى`}
        disabled={loading}
        onPress={() => setChoosing(true)}
        style={[styles.link, styles.languages, loading && styles.disabled]}
      >
        <Text h2 bold={!isRTL} style={isRTL && styles.latin}>
          {' EN '}
        </Text>
        <Text h2 color={COLORS.MUTED}>
          |
        </Text>
        <Text h2 bold={isRTL} style={!isRTL && styles.arabic}>
          {' عربى '}
        </Text>
      </Touchable>
      <Touchable role="button" onPress={StartBottomStackTutorial} style={[styles.link, styles.help]}>
        <Text h2 medium>
          {t('loginScreen:help')}
        </Text>
      </Touchable>
      <LanguageModal visible={choosing} onHide={() => setChoosing(false)} setLang={handleLanguageChange} />
    </Block>
  );
}

const styles = StyleSheet.create({
  // Lines up the words themselves with the edges of the page, not the blanks around them.
  row: { marginHorizontal: -SIZES.BASE / 4 },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: SIZES.TOUCH_TARGET },
  // "EN" stays at the left in both directions, so that every reader meets his own language first.
  languages: { flexDirection: isRTL ? 'row-reverse' : 'row' },
  latin: { fontFamily: FONTS.en.regular },
  arabic: { fontFamily: FONTS.ar.regular },
  help: { minWidth: SIZES.TOUCH_TARGET, paddingHorizontal: SIZES.BASE / 4 },
  disabled: { opacity: Theme.DISABLE_BTN_OPACITY },
});
