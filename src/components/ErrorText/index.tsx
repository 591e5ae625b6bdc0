import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { directionStyleOf } from '@/components/TypedText/directionOf';
import { useSpoken } from '@/components/useSpoken';
import { COLORS, SIZES, Theme } from '@/foundation/theme';

interface ErrorTextProps {
  /** Nothing is drawn without one. */
  error?: string | null;
  /** The field's name, which a screen reader says first: several fields can be "Required*" at once. */
  about?: string;
  /** Styles the words. */
  style?: StyleProp<TextStyle>;
}

/** What is wrong with a field. Red is hard to read on the grey page, so it stands on a white chip, beside a sign. */
export function ErrorText({ error, about, style }: ErrorTextProps) {
  const name = about ? `${about}: ` : '';
  useSpoken(error ? name + error : '');

  if (!error) return null;
  return (
    // eslint-disable-next-line no-restricted-syntax -- `useSpoken` above says it, with the name of the field
    <View accessible role="alert" style={styles.chip}>
      {!!name && <Text style={styles.unseen}>{name}</Text>}
      <Icon name="warning" size={SIZES.ICON} color={COLORS.ERROR} />
      <Text h5 left color={COLORS.ERROR} style={[styles.words, directionStyleOf(error), style]}>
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
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
  words: { flexShrink: 1, paddingTop: 4, paddingBottom: 4, fontFamily: Theme.FONT_FAMILY_STRONG },
});
