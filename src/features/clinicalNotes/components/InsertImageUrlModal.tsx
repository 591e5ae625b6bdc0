import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { isPictureAddress } from '@/foundation/format/parseHtml';
import { Input } from '@/components/Input';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

interface InsertImageUrlModalProps {
  visible: boolean;
  onDone: (address: string) => void;
  onCancel: () => void;
}

/** Asks for a picture's address, and still shows it at the next opening. Only the buttons close this dialog. */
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
    <Dialog visible={visible} label={label} style={styles.card}>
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
      <View style={styles.buttons}>
        <Button primary width="45%" text={t('Doctors:done')} onPress={finish} />
        <Button outline red width="45%" text={t('AppointmentDetails:cancel')} onPress={onCancel} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.BODY },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: SIZES.BASE / 2 },
});
