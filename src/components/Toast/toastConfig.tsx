/*
 * Builds one layout component for each toast type. `ToastHost` looks the layout up by the toast's
 * `type` and passes it the whole toast, while the close button goes straight to the shared state
 * through `hideToast`.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Icon } from '../Icon';
import { IconButton } from '../IconButton';
import { Text } from '../Text';
import { directionStyleOf } from '../TypedText/directionOf';
import { TOAST_HEIGHT } from './place';
import { hideToast, type Toast, type ToastType } from '@/foundation/toast/toastState';

type Texts = Pick<Toast, 'text1' | 'text2' | 'hasMoved'>;

/**
 * Called once per type as the module loads, so each layout keeps its identity. Made during a
 * render, it would be a new component each time and React would mount the toast afresh.
 */
const layout = (type: ToastType, color: string) =>
  function ToastLayout({ text1, text2, hasMoved }: Texts) {
    return (
      <Block row testID="toast" style={[styles.frame, { borderColor: color }]}>
        <Icon name={type} color={color} size={26} />
        {/* In a browser the role makes a screen reader speak; on a phone `showToast` does. A toast that only
            moved, since a dialog has opened or closed, is not read out again. */}
        <Block flex role={hasMoved ? undefined : 'alert'} style={styles.texts}>
          <Text h3 bold ternary left numberOfLines={1} style={styles.title}>
            {text1 || t(`Alert:${type}`)}
          </Text>
          <Text h5 left numberOfLines={3} style={[styles.detail, directionStyleOf(text2)]}>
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

/**
 * `ToastHost` renders whatever it finds under the toast's type, so a new `ToastType` needs an
 * entry here.
 */
export const toastConfig = {
  success: layout('success', COLORS.GREEN),
  error: layout('error', COLORS.RED),
  warning: layout('warning', COLORS.FEEDBACK_AWAY),
};

/**
 * The height is a minimum: three lines of detail alone take 3 × 17 = 51, so with a title and
 * padding the frame can outgrow `TOAST_HEIGHT`.
 */
const styles = StyleSheet.create({
  frame: {
    minHeight: TOAST_HEIGHT,
    alignItems: 'center',
    paddingStart: SIZES.BASE * 0.75,
    borderWidth: 1,
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
  texts: { marginStart: SIZES.BASE * 0.75, paddingVertical: SIZES.BASE * 0.375 },
  title: { paddingTop: 0 },
  detail: { lineHeight: 17, paddingTop: 0 },
});
