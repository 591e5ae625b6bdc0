import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import type { LangKey } from '@/records';
import { changeLanguageAction } from '../state/languageActions';
import { needsRestart } from '../state/needsRestart';
import { Language } from './Language';

export function LanguageScreen({ navigation }: ScreenProps<'Language'>) {
  const dispatch = useDispatch();

  function handleLanguageChange(lang: LangKey) {
    dispatch(changeLanguageAction(lang, true));
    // An app that restarts finds the stored language and opens on the guest's tabs by itself.
    if (!needsRestart(lang)) navigation.replace('NotAuthStack');
  }

  return (
    <GlobalWrapper scroll style={styles.page}>
      <Language handleLanguageChange={handleLanguageChange} />
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: COLORS.WHITE } });
