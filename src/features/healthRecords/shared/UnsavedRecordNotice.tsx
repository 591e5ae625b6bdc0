import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { LiveText } from '@/components/LiveText';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import { showToast } from '@/foundation/toast/toastState';
import { useWrite } from '@/store/useWrite';
import { saveFailureText } from '../rules/saveFailureText';
import type { GenericRecordRequest } from '../state/heldRecord';
import { genericActions } from '../state/recordActions';

/** Says that a booking's health record was not saved, and offers to send it again. */
export function UnsavedRecordNotice({ request }: { request: GenericRecordRequest }) {
  const [isSaved, setSaved] = useState(false);
  const { send, busy } = useWrite(genericActions.add, {
    successText: t('healthRecords:dataAdded'),
    errorText: () => t('healthRecords:heldRecordNotSaved'),
    onSuccess: () => setSaved(true),
    onError: (failure) => showToast('error', saveFailureText(failure)),
  });
  if (isSaved) return null;

  return (
    <View style={styles.notice}>
      <View style={styles.message}>
        <Icon name="warning" color={COLORS.RED} />
        <LiveText
          role="alert"
          text={t('healthRecords:heldRecordNotSaved')}
          h4
          left
          ternary
          style={styles.text}
        />
      </View>
      <Button
        outline
        primary
        height={SIZES.TOUCH_TARGET}
        text={t('healthRecords:sendAgain')}
        loading={busy}
        disabled={busy}
        onPress={() => send(request)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { ...card, gap: SIZES.BASE * 0.75, borderWidth: 1.5, borderColor: COLORS.RED },
  message: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  text: { flex: 1 },
});
