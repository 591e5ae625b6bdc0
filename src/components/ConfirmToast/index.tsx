import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Button } from '../Button';
import { Dialog, type DialogProps } from '../Dialog';
import { DialogAnswers } from '../DialogAnswers';
import { Text } from '../Text';

interface ConfirmToastProps extends Omit<DialogProps, 'children'> {
  title?: string;
  message?: string;
  onConfirm?: () => void;
  onCancel?: () => void;
  danger?: boolean;
  /** The colour of the confirm button. It wins over the one that `danger` gives. */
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
  const confirm = {
    text: confirmText || t('encounterScr:yes'),
    onPress: onConfirm,
    color: confirmButtonColor,
    // A white label cannot be read on the greens.
    textStyle: { color: confirmButtonColor === COLORS.RED ? COLORS.WHITE : COLORS.TEXT_TERNARY },
  };
  return (
    // The focus goes to one of the answers, so a screen reader reads the question only if it is the dialog's name.
    <Dialog
      label={[title, message].filter(Boolean).join('\n')}
      style={styles.card}
      contentStyle={styles.content}
      {...dialog}
    >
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
      {noCancelButton ? (
        <Block row middle>
          <Button {...confirm} width="60%" height={SIZES.TOUCH_TARGET} />
        </Block>
      ) : (
        <DialogAnswers
          safeText={cancelText || t('AppointmentDetails:no')}
          onSafePress={onCancel}
          {...confirm}
        />
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { width: '80%' },
  content: { gap: SIZES.BASE },
  texts: { gap: SIZES.BASE / 2 },
});
