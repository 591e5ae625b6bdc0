/*
 * Asks for the name of a lab and sends it with the id of the sub-category it belongs to. Once the
 * write succeeds, the parent receives the new lab and is then told to close the dialog.
 */
import { useState } from 'react';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { DialogTitle } from '@/components/DialogTitle';
import { Input } from '@/components/Input';
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import type { Lab } from '@/records';
import { useWrite } from '@/store/useWrite';
import { addLabToCategory } from '../state/labs';

interface AddOtherLabModalProps {
  subCategoryId: number;
  onAdded: (lab: Lab) => void;
  onClose: () => void;
}

/** Adds a lab to the catalogue. The dialog is open while it is mounted; after a failure it stays, with the name. */
export function AddOtherLabModal({ subCategoryId, onAdded, onClose }: AddOtherLabModalProps) {
  // The name lives in the dialog, so each new mount starts with an empty field.
  const [name, setName] = useState('');
  const title = t('Requisition:addOther');
  const { send, busy } = useWrite(addLabToCategory, {
    errorText: ownFailureText,
    onSuccess(lab) {
      onAdded(lab);
      onClose();
    },
  });

  // While the request runs, the field is locked and the button disabled, so the same lab isn't
  // sent twice. A name of nothing but spaces can't be sent. The trimming is for that check alone:
  // other names go out as typed, with their outer spaces.
  return (
    <Dialog visible label={title} ignoreBackdrop onDismiss={onClose} style={{ backgroundColor: COLORS.BODY }}>
      <DialogTitle title={title} onClose={onClose} />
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
