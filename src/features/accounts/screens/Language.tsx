import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Illustration } from '@/components/Illustration';
import { Text } from '@/components/Text';
import { isRTL } from '@/foundation/i18n';
import { COLORS, FONTS, SIZES } from '@/foundation/theme';
import type { LangKey } from '@/records';
import { languageNames } from '../rules/languageNames';

interface LanguageProps {
  handleLanguageChange: (lang: LangKey) => void;
}

export function Language({ handleLanguageChange }: LanguageProps) {
  return (
    <>
      <Block middle space="evenly" style={styles.top}>
        <Illustration name={isRTL ? 'logoWordmarkAr' : 'logoWordmarkEn'} width={244} height={76} />
        <Illustration name="language" width={280} />
        <Text h2 center secondary role="heading" style={styles.latin}>
          Choose Language/
          <Text secondary style={styles.arabic}>
            اختر اللغة
          </Text>
        </Text>
      </Block>
      <Block style={styles.buttons}>
        <Button
          main
          secondary
          text={languageNames.ar}
          textStyle={styles.arabicLabel}
          onPress={() => handleLanguageChange('ar')}
        />
        <Button
          main
          secondary
          outline
          text={languageNames.en}
          textStyle={styles.latinLabel}
          onPress={() => handleLanguageChange('en')}
        />
      </Block>
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexGrow: 1, gap: SIZES.BASE },
  latin: { fontFamily: FONTS.en.regular },
  arabic: { fontFamily: FONTS.ar.regular },
  buttons: { alignSelf: 'center', width: '70%', gap: SIZES.BASE, marginBottom: SIZES.BASE * 3 },
  arabicLabel: { fontFamily: FONTS.ar.bold, color: COLORS.WHITE },
  latinLabel: { fontFamily: FONTS.en.semiBold },
});
