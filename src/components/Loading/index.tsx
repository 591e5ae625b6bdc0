/*
 * Draws a spinner in the middle of the space it gets, with a translated label for screen readers.
 */
import { ActivityIndicator, View } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, Theme } from '@/foundation/theme';

interface LoadingProps {
  /**
   * An empty text counts as no size, so the spinner is then large.
   */
  size?: 'small' | 'large' | '';
  color?: string;
  /**
   * Only makes the spinner fainter.
   */
  disabled?: boolean;
}

export function Loading({ size, color = COLORS.PRIMARY, disabled }: LoadingProps) {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <ActivityIndicator
        aria-label={t('Generic:loading')}
        size={size || 'large'}
        color={color}
        style={disabled && { opacity: Theme.DISABLE_BTN_OPACITY }}
      />
    </View>
  );
}
