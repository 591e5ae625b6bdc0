import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { calledOffText } from '@/features/appointments/state/calledOffText';
import { UnsavedRecordNotice } from '@/features/healthRecords/shared/UnsavedRecordNotice';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { DoctorDTO } from '@/records';
import { dayAndTimeText } from '../rules/slotTexts';
import type { Booked } from '../state/bookAppointment';
import { TopUpSuccessfullModal } from './TopUpSuccessfullModal';

interface BookingSuccessProps {
  doctor: DoctorDTO;
  appointment: Booked;
  /** In the patient's language. The name in the answer to a booking may be in another. */
  clinicName?: string;
  onPress: () => void;
}

/**
 * Shows the server's time and place, not the chosen ones: an earlier booking without an answer may be the one
 * that went through. The page stays until its button is pressed, so it also says if the doctor declines or
 * refers meanwhile.
 */
export function BookingSuccess({ doctor, appointment, clinicName, onPress }: BookingSuccessProps) {
  const { startTime, chatOnly, clinic, byEarlierTry, mayComeTwice, unsavedRecords } = appointment;
  const ended = calledOffText(useAppointment(appointment.appointmentId).data ?? appointment);
  const details = [
    fullName(doctor),
    clinicName || clinic?.name,
    startTime && !chatOnly && dayAndTimeText(startTime),
    byEarlierTry && t(`AppointmentWizard:${mayComeTwice ? 'earlierBooking' : 'bookedByEarlierTry'}`),
    mayComeTwice && t('AppointmentWizard:mayComeTwice'),
  ];
  return (
    <TopUpSuccessfullModal
      fullScreen
      text={t(ended ?? 'AppointmentsScreen:bookSuccess')}
      isOver={!!ended}
      details={details.filter((line): line is string => !!line)}
      btnText={t('AppointmentsScreen:viewMyAppointments')}
      onPress={onPress}
    >
      {unsavedRecords?.map((record, place) => (
        <UnsavedRecordNotice key={place} request={record} />
      ))}
    </TopUpSuccessfullModal>
  );
}
