/*
 * Gives the dialogs about extending a chat one frame: a centred sentence, then the buttons that
 * the caller passes as children. The cross and the dialog's own dismissal both call `onHide`. No
 * state is kept here, so the dialog stays until the caller sets `visible` to false.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

export interface ExtensionDialogProps {
  visible: boolean;
  onHide: () => void;
}

/** A dialog of one sentence above its buttons. `closable` adds a cross, for when no button merely closes it. */
export function ExtensionDialog(
  props: ExtensionDialogProps & { text: string; closable?: boolean; children: ReactNode },
) {
  const { visible, onHide, text, closable, children } = props;
  return (
    <Dialog visible={visible} onDismiss={onHide} label={t('chat:keepChatting')} contentStyle={styles.content}>
      {closable && (
        <IconButton name="close" label={t('notificationsScr:close')} onPress={onHide} style={styles.close} />
      )}
      <Text h3 center ternary style={styles.text}>
        {text}
      </Text>
      {children}
    </Dialog>
  );
}

/**
 * The negative margin of `close` equals the `gap`, so the cross takes up less room above the
 * sentence.
 */
const styles = StyleSheet.create({
  content: { gap: SIZES.BASE * 0.75 },
  close: { alignSelf: 'flex-end', margin: -SIZES.BASE * 0.75 },
  text: { marginBottom: SIZES.BASE / 2 },
});
