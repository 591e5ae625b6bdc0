import { Button } from '@/components/Button';
import { Notice } from '@/components/Notice';
import { appointmentChatOpening, pairOf } from '@/features/chat/state/appointmentChat';
import { useAtTime } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useAppointmentWrite } from '../hooks/useAppointmentWrite';
import { isHistoryAppointment } from '../shared/appointmentRules';
import { APPROVED } from '../state/AppointmentStatus';

/** Whether the appointment lacks its chat. After a restart, only this shows that opening it has failed. */
const lacksChat = (it: AppointmentDTO, now: number) =>
  !it.clinic &&
  !!pairOf(it) &&
  !it.appointmentGeneralMeta?.chatChannelUrl &&
  (!!it.chatOnly || !isHistoryAppointment(it, now));

/** Tells the doctor that an approval has opened no chat, and lets them try again. */
export function MissingChat({ appointment, outdated }: { appointment: AppointmentDTO; outdated: boolean }) {
  const { appointmentId, status } = appointment;
  const progress = useAppSelector((state) => state.appointmentChatsReducer[appointmentId]);
  const { send, busy } = useAppointmentWrite(appointmentChatOpening, appointmentId);
  const isLacking = useAtTime((now) => lacksChat(appointment, now));
  const isMissing = progress ? progress === 'failed' : !outdated && isLacking;
  if (status !== APPROVED || !(isMissing || busy)) return null;
  return (
    <>
      <Notice text={t('AppointmentDetails:chatMissing')} />
      <Button
        white
        text={t('AppointmentDetails:openChat')}
        loading={busy}
        disabled={busy}
        onPress={() => send({ appointmentId })}
      />
    </>
  );
}
