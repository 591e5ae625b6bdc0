import { ActivityIndicator } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, Theme } from '@/foundation/theme';
import { Block } from '../Block';

interface LoadingProps {
  size?: 'small' | 'large' | '';
  color?: string;
  disabled?: boolean;
}

export function Loading({ size, color = COLORS.PRIMARY, disabled }: LoadingProps) {
  return (
    <Block flex middle>
      <ActivityIndicator
        aria-label={t('Generic:loading')}
        size={size || 'large'}
        color={color}
        style={disabled && { opacity: Theme.DISABLE_BTN_OPACITY }}
      />
    </Block>
  );
}
