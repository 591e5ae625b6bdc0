/*
 * Asks the patient to confirm the removal of one record and then sends it. The kind picks the
 * remove action, and the id is both what is sent and a part of the draft key. The cross, the "no"
 * button and a dismissal call onClose without sending, and a successful write calls it too.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { RecordKind } from '@/records';
import { useWrite } from '@/store/useWrite';
import { recordDraftKey } from '../rules/recordDraftKey';
import { actionsByKind } from '../state/actionsByKind';

interface DeleteRecordModalProps {
  kind: RecordKind;
  recordID: number;
  onClose: () => void;
}

/** The dialog is open while it is mounted. After a failure it stays open, so that the patient can confirm again. */
export function DeleteRecordModal({ kind, recordID, onClose }: DeleteRecordModalProps) {
  // While busy is true the "yes" button is disabled, so a second press cannot send the same
  // removal again. "No" and the cross stay usable meanwhile.
  const { send, busy } = useWrite(actionsByKind[kind].remove, {
    draftKey: recordDraftKey(kind, recordID),
    errorText: () => t('OnboardingWizard:somethingWentWrong'),
    onSuccess: onClose,
  });
  const question = t('healthRecords:areYouSure');

  return (
    <Dialog visible label={question} onDismiss={onClose} contentStyle={styles.content}>
      <IconButton
        name="close"
        color={COLORS.TEXT_PRIMARY}
        label={t('notificationsScr:close')}
        onPress={onClose}
        style={styles.close}
      />
      <Text h3 bold center ternary>
        {question}
      </Text>
      <View style={styles.buttons}>
        <Button
          red
          {...half}
          text={t('healthRecords:yes')}
          loading={busy}
          disabled={busy}
          onPress={() => send(recordID)}
        />
        <Button outline primary {...half} text={t('healthRecords:no')} onPress={onClose} />
      </View>
    </Dialog>
  );
}

/**
 * Two buttons of 45% leave 10% of the row, which space-between puts in the gap between them.
 */
const half = { width: '45%', height: SIZES.TOUCH_TARGET } as const;

/**
 * marginEnd follows the reading direction, so the cross moves towards the outer edge in
 * right-to-left layouts too.
 */
const styles = StyleSheet.create({
  content: { paddingTop: SIZES.BASE / 4 },
  close: { alignSelf: 'flex-end', marginEnd: -SIZES.BASE },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: SIZES.BASE * 1.5 },
});
