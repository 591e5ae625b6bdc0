import { Button } from '@/components/Button';
import { extensionApproval, extensionRefusal, isExtensionPending } from '@/features/chat/state/chatTime';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { useAppointmentWrite } from '../hooks/useAppointmentWrite';
import { ButtonPairs, inPairs } from './ButtonPairs';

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
    ...inPairs,
  });
  return (
    <ButtonPairs>
      <Button green text={t('appointmentCard:approveExtension')} {...answer(approval)} />
      <Button red text={t('appointmentCard:declineExtension')} {...answer(refusal)} />
    </ButtonPairs>
  );
}
