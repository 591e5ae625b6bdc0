import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { COLORS, SIZES, Theme } from '@/foundation/theme';

interface ErrorTextProps {
  /** Nothing is drawn without one. */
  error?: string | null;
  /** Of the words. */
  style?: StyleProp<TextStyle>;
}

/** What is wrong with a field. Red is lost on grey, so it stands on a white chip, beside a sign. */
export function ErrorText({ error, style }: ErrorTextProps) {
  // A browser reads an alert out by itself; a phone has to be told.
  useEffect(() => {
    if (error) AccessibilityInfo.announceForAccessibility(error);
  }, [error]);

  if (!error) return null;
  return (
    <View accessible role="alert" style={styles.chip}>
      <Icon name="warning" size={SIZES.ICON} color={COLORS.ERROR} />
      <Text h5 left color={COLORS.ERROR} style={[styles.words, style]}>
        {error}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 6,
    marginTop: 4,
    marginBottom: 2,
    paddingStart: 6,
    paddingEnd: 10,
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.WHITE,
  },
  words: { flexShrink: 1, paddingTop: 4, paddingBottom: 4, fontFamily: Theme.FONT_FAMILY_STRONG },
});
