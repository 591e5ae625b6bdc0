import { StyleSheet, useWindowDimensions } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Icon } from '../Icon';
import { IconButton } from '../IconButton';
import { Text } from '../Text';
import { hideToast, type Toast, type ToastType } from './toastState';

type Texts = Pick<Toast, 'text1' | 'text2'>;

const HEIGHT = 66;

const layout = (type: ToastType, color: string) =>
  function ToastLayout({ text1, text2 }: Texts) {
    const { fontScale } = useWindowDimensions();
    return (
      <Block row style={[styles.frame, { borderColor: color, height: HEIGHT * Math.max(fontScale, 1) }]}>
        <Icon name={type} color={color} size={26} />
        <Block flex role="alert" style={styles.texts}>
          <Text h3 bold ternary left numberOfLines={1} style={styles.title}>
            {text1 || t(`Alert:${type}`)}
          </Text>
          <Block style={styles.gap} />
          <Text h5 left numberOfLines={3} style={styles.detail}>
            {text2}
          </Text>
        </Block>
        <IconButton
          name="close"
          size={14}
          color={COLORS.TEXT_PRIMARY}
          label={t('Generic:dismiss')}
          onPress={hideToast}
        />
      </Block>
    );
  };

export const toastConfig = {
  success: layout('success', COLORS.GREEN),
  error: layout('error', COLORS.RED),
  warning: layout('warning', COLORS.FEEDBACK_AWAY),
};

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    paddingStart: SIZES.BASE * 0.75,
    borderWidth: 1,
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
  texts: { alignSelf: 'stretch', justifyContent: 'center', marginStart: SIZES.BASE * 0.75 },
  // Tight, so that the longest sentences fit the frame in three lines; the dots of Arabic letters hang below.
  title: { flexShrink: 0, lineHeight: 19, paddingTop: 0, paddingBottom: 3, marginBottom: -3 },
  gap: { height: 4, flexShrink: 1 },
  detail: { flexShrink: 0, lineHeight: 15, paddingTop: 0 },
});
