import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import { Button } from '../Button';
import { LiveText } from '../LiveText';

interface UntakenTextProps {
  /** The sentence above the text. Give one of your own if the text may still be accepted later. */
  label?: string;
  children: ReactNode;
  onDiscard: () => void;
}

/** What somebody has typed and the server no longer accepts. It can still be read, and copied elsewhere. */
export const UntakenText = ({ label = t('Generic:notTaken'), children, onDiscard }: UntakenTextProps) => (
  <View style={styles.box}>
    <LiveText role="alert" text={label} h4 left red />
    {children}
    <Button outline primary height={SIZES.TOUCH_TARGET} text={t('Generic:discard')} onPress={onDiscard} />
  </View>
);

const styles = StyleSheet.create({
  box: { ...card, gap: SIZES.BASE / 2, borderWidth: 1, borderColor: COLORS.RED },
});
