import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { DialogAnswers } from '@/components/DialogAnswers';
import { isPictureAddress } from '@/foundation/format/parseHtml';
import { Input } from '@/components/Input';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

interface InsertImageUrlModalProps {
  visible: boolean;
  onDone: (address: string) => void;
  onCancel: () => void;
}

/** It keeps the address between openings. */
export function InsertImageUrlModal({ visible, onDone, onCancel }: InsertImageUrlModalProps) {
  const [address, setAddress] = useState('');
  const [error, setError] = useState('');
  const label = t('Doctors:imageUrl');

  function type(text: string) {
    setAddress(text);
    setError('');
  }
  const finish = () =>
    isPictureAddress(address.trim()) ? onDone(address.trim()) : setError(t('RichText:httpsOnly'));

  return (
    <Dialog visible={visible} label={label} ignoreBackdrop onDismiss={onCancel} style={styles.card}>
      <Input
        label={label}
        placeholder={label}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
        value={address}
        error={error}
        onChangeText={type}
      />
      <DialogAnswers
        safeText={t('AppointmentDetails:cancel')}
        onSafePress={onCancel}
        primary
        text={t('Doctors:done')}
        onPress={finish}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({ card: { backgroundColor: COLORS.BODY } });
