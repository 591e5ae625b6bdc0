/*
 * Puts the given content and a close button into a `Dialog`. It keeps no state: the button calls
 * `onHide`, and the card goes away when the owner then passes `visible` as false.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Button } from '../Button';
import { Dialog } from '../Dialog';

interface TooltipModalProps {
  visible?: boolean;
  tooltip?: ReactNode;
  /**
   * Without it the button has no effect.
   */
  onHide?: () => void;
}

/** A card of help that only its button closes. */
export function TooltipModal({ visible, tooltip, onHide }: TooltipModalProps) {
  return (
    <Dialog visible={visible} label={t('Generic:needHelp')} rise={SIZES.BASE * 8}>
      {tooltip}
      <Block row style={styles.row}>
        <Button small red text={t('notificationsScr:close')} onPress={onHide} />
      </Block>
    </Dialog>
  );
}

const styles = StyleSheet.create({ row: { marginTop: 20 } });
