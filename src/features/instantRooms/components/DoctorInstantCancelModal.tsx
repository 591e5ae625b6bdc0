import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { DialogAnswers } from '@/components/DialogAnswers';
import { Input } from '@/components/Input';
import { Picker } from '@/components/Picker';
import { Text } from '@/components/Text';
import { useDraft } from '@/foundation/forms/useDraft';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { closeByBackKey } from './closeByBackKey';

/**
 * The reasons for a decline, by their numbers among the texts. "Other" comes last, and asks for the doctor's
 * own words.
 */
export const InstantCancelDeclineReason = [1, 3, 4] as const;
type Reason = (typeof InstantCancelDeclineReason)[number];
const OTHER: Reason = 4;

const NOTHING_CHOSEN = { reason: 1, ownWords: '' } as const;

const textOf = (reason: Reason) => t(`DoctorInstantScreen:cancelDeclineReason.${reason}`);

interface DoctorInstantCancelModalProps {
  /** Keeps the reason when the dialog is closed, for the patient whom it is about. */
  draftKey: string;
  /** The dialog stays open while its request runs: a refusal then loses nothing that was typed. */
  busy: boolean;
  toggleCancelDeclineModal: () => void;
  /** Gets the reason as the patient will read it. */
  cancelInstantAppointment: (reason: string) => void;
}

/** Asks why a patient, or everyone who waits, is declined. */
export function DoctorInstantCancelModal({
  draftKey,
  busy,
  toggleCancelDeclineModal,
  cancelInstantAppointment,
}: DoctorInstantCancelModalProps) {
  const [{ reason, ownWords } = NOTHING_CHOSEN, keep] = useDraft<{ reason: Reason; ownWords: string }>(
    draftKey,
  );
  const [error, setError] = useState('');
  const title = t('DoctorInstantScreen:provideReason');

  function save() {
    const text = (reason === OTHER ? ownWords : textOf(reason)).trim();
    if (text) cancelInstantAppointment(text);
    else setError(t('DoctorInstantScreen:otherReasonRequired'));
  }

  return (
    <Dialog
      visible
      label={title}
      ignoreBackdrop
      onDismiss={closeByBackKey(toggleCancelDeclineModal)}
      style={styles.card}
      contentStyle={styles.content}
    >
      <Text h2 bold ternary center role="heading">
        {title}
      </Text>
      <Picker
        noSearch
        list={InstantCancelDeclineReason.map((id) => ({ id, name: textOf(id) }))}
        selectedValue={textOf(reason)}
        onValueChange={(_, chosen) => keep({ reason: chosen, ownWords })}
        disabled={busy}
      />
      {reason === OTHER && (
        <Input
          multiline
          height={SIZES.BASE * 6}
          placeholder={t('DoctorInstantScreen:otherReason')}
          value={ownWords}
          editable={!busy}
          error={error}
          onChangeText={(text) => {
            keep({ reason, ownWords: text });
            setError('');
          }}
          wrapperStyle={styles.field}
        />
      )}
      <DialogAnswers
        safeText={t('notificationsScr:close')}
        onSafePress={toggleCancelDeclineModal}
        green
        text={t('healthRecords:save')}
        loading={busy}
        disabled={busy}
        onPress={save}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.BODY },
  content: { gap: SIZES.BASE },
  field: { marginBottom: 0 },
});
