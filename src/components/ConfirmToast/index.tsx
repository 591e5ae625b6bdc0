import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Button } from '../Button';
import { Dialog, type DialogProps } from '../Dialog';
import { Text } from '../Text';

interface ConfirmToastProps extends Omit<DialogProps, 'children'> {
  title?: string;
  message?: string;
  onConfirm?: () => void;
  onCancel?: () => void;
  danger?: boolean;
  /** Of the confirm button, over `danger`. */
  confirmButtonColor?: string;
  confirmText?: string;
  cancelText?: string;
  noCancelButton?: boolean;
}

/** A question with its two answers. It stays until the caller clears `visible`. */
export function ConfirmToast({
  title,
  message,
  onConfirm,
  onCancel,
  danger,
  confirmButtonColor = danger ? COLORS.RED : COLORS.FEEDBACK_POSITIVE,
  confirmText,
  cancelText,
  noCancelButton,
  ...dialog
}: ConfirmToastProps) {
  return (
    <Dialog label={title || message} style={styles.card} {...dialog}>
      <Block style={styles.texts}>
        {!!title && (
          <Text h2 bold ternary center role="heading">
            {title}
          </Text>
        )}
        {!!message && (
          <Text h4 center>
            {message}
          </Text>
        )}
      </Block>
      <Block row middle space={noCancelButton ? undefined : 'between'} style={styles.buttons}>
        {!noCancelButton && (
          <Button
            text={cancelText || t('AppointmentDetails:no')}
            onPress={onCancel}
            color={COLORS.GREY_LIGHT}
            textStyle={{ color: COLORS.TEXT_PRIMARY }}
            width="48%"
            height={SIZES.TOUCH_TARGET}
          />
        )}
        <Button
          text={confirmText || t('encounterScr:yes')}
          onPress={onConfirm}
          color={confirmButtonColor}
          // White cannot be read on the greens.
          textStyle={{ color: confirmButtonColor === COLORS.RED ? COLORS.WHITE : COLORS.TEXT_TERNARY }}
          width={noCancelButton ? '60%' : '48%'}
          height={SIZES.TOUCH_TARGET}
        />
      </Block>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { width: '80%' },
  texts: { gap: SIZES.BASE / 2 },
  buttons: { marginTop: SIZES.BASE },
});
