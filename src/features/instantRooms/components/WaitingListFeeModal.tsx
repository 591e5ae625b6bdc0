import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

interface WaitingListFeeModalProps {
  visible?: boolean;
  onHide: () => void;
  onConfirm: () => void;
}

/** Whether the patient really gives up the place in line. */
export function WaitingListFeeModal({ visible = true, onHide, onConfirm }: WaitingListFeeModalProps) {
  const message = t('AppointmentsScreen:waitingListFeeModalMsg');
  return (
    <Dialog visible={visible} onDismiss={onHide} label={message} contentStyle={styles.content}>
      <Text h3 center>
        {message}
      </Text>
      <Block row space="between">
        <Button primary text={t('AppointmentWizard:back')} onPress={onHide} width="45%" />
        <Button red text={t('Doctors:continue')} onPress={onConfirm} width="45%" />
      </Block>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 220, justifyContent: 'space-evenly', gap: SIZES.BASE },
});
