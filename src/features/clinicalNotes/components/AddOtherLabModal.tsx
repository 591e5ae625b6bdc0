import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { IconButton } from '@/components/IconButton';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { Lab } from '@/records';
import { useWrite } from '@/store/useWrite';
import { addLabToCategory } from '../state/labs';

interface AddOtherLabModalProps {
  subCategoryId: number;
  onAdded: (lab: Lab) => void;
  onClose: () => void;
}

/** Adds a lab to the catalogue. Open for as long as it is mounted; after a failure it stays, with the name. */
export function AddOtherLabModal({ subCategoryId, onAdded, onClose }: AddOtherLabModalProps) {
  const [name, setName] = useState('');
  const title = t('Requisition:addOther');
  const { send, busy } = useWrite(addLabToCategory, {
    onSuccess(lab) {
      onAdded(lab);
      onClose();
    },
  });

  return (
    <Dialog visible label={title} ignoreBackdrop onDismiss={onClose} style={styles.card}>
      <View style={styles.heading}>
        <Text h3 bold left ternary role="heading" style={styles.title}>
          {title}
        </Text>
        <IconButton name="close" color={COLORS.TEXT_PRIMARY} label={t('Generic:dismiss')} onPress={onClose} />
      </View>
      <Input
        label={t('Requisition:type')}
        autoCorrect={false}
        value={name}
        editable={!busy}
        onChangeText={setName}
      />
      <Button
        primary
        text={t('Alert:ok')}
        loading={busy}
        disabled={busy || !name.trim()}
        onPress={() => send({ category: { id: subCategoryId }, name })}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.BODY },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -SIZES.BASE / 2,
    marginEnd: -SIZES.BASE * 0.75,
  },
  title: { flex: 1 },
});
