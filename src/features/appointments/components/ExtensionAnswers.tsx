import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { extensionApproval, extensionRefusal, isExtensionPending } from '@/features/chat/state/chatTime';
import { isRTL, t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import { useAppointmentWrite } from '../hooks/useAppointmentWrite';

/** The doctor's yes or no to a patient who has paid for more chat time. */
export function ExtensionAnswers({
  appointment,
  outdated,
}: {
  appointment: AppointmentDTO;
  outdated: boolean;
}) {
  const { appointmentId } = appointment;
  const approval = useAppointmentWrite(extensionApproval, appointmentId);
  const refusal = useAppointmentWrite(extensionRefusal, appointmentId);
  if (!isExtensionPending(appointment)) return null;
  const answer = ({ send, busy }: typeof approval | typeof refusal) => ({
    loading: busy,
    disabled: outdated || approval.busy || refusal.busy,
    onPress: () => send({ appointmentId }),
    style: !isRTL && styles.half,
  });
  return (
    // The Arabic labels are too long to share a row.
    <View style={[styles.answers, !isRTL && styles.row]}>
      <Button green text={t('appointmentCard:approveExtension')} {...answer(approval)} />
      <Button red text={t('appointmentCard:declineExtension')} {...answer(refusal)} />
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { gap: SIZES.BASE * 0.75 },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
