/*
 * Draws a titled row of round icon buttons, one for each sign-in provider, and reports which was
 * pressed. The sign-in itself is left to the caller, which can disable the whole row at once.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { SIZES } from '@/foundation/theme';
import type { SocialProvider } from '@/platform/socialSignIn/types';

// Brands, written alike in both languages.
const PROVIDERS = [
  ['google', 'Google'],
  ['facebook', 'Facebook'],
  ['apple', 'Apple'],
] as const;

interface SocialButtonsProps {
  title: string;
  disabled: boolean;
  onPress: (provider: SocialProvider) => void;
}

export function SocialButtons({ title, disabled, onPress }: SocialButtonsProps) {
  // The title is both the visible text and the group's name for screen readers. The buttons show
  // no words, so the brand name serves as their label. The provider key doubles as the icon's name
  // and the value given to `onPress`, so a new entry must be valid as both.
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <Text h4 center>
        {title}
      </Text>
      <View style={styles.row}>
        {PROVIDERS.map(([provider, name]) => (
          <RoundButton
            key={provider}
            onlyIcon
            outline
            shadowless
            color="white"
            aria-label={name}
            icon={<Icon name={provider} size={28} />}
            disabled={disabled}
            onPress={() => onPress(provider)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: SIZES.BASE * 1.5 },
  row: { flexDirection: 'row', justifyContent: 'center' },
});
