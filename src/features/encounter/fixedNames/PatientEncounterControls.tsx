/*
 * Shows a patient the call bar, with the time left in front of the buttons if the appointment was
 * booked. `RemainingTime` changes from a countdown to a closing text when the end time is reached.
 */
import { Text } from '@/components/Text';
import { AppointmentStatus } from '@/features/appointments/state/AppointmentStatus';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { ServerDateTime } from '@/records';
import { useSecondsUntil } from '../hooks/useSecondsUntil';
import type { EncounterData } from '../state/encounterData';
import { Countdown } from '../components/Countdown';
import { CallBar, type CallBarProps } from './CallBar';

interface PatientEncounterControlsProps extends CallBarProps {
  encounterData: EncounterData | null;
  isLoading: boolean;
}

export function PatientEncounterControls({
  encounterData,
  isLoading,
  ...call
}: PatientEncounterControlsProps) {
  // Without data both values are undefined, so the bar appears with its buttons alone.
  const { status, endTime } = encounterData?.appointmentDetails ?? {};
  // The statuses from `INSTANT_PENDING` on are those of instant appointments.
  const isBooked = status != null && status < AppointmentStatus.INSTANT_PENDING;
  return (
    <CallBar {...call}>
      {isBooked && endTime && <RemainingTime endTime={endTime} isLoading={isLoading} />}
    </CallBar>
  );
}

/**
 * As a component of its own, this runs its clock hook only when there is an end time to count to.
 */
function RemainingTime({ endTime, isLoading }: { endTime: ServerDateTime; isLoading: boolean }) {
  // Seconds are rounded up: 0.4 seconds left still count as 1, and the closing text comes at 0.
  const seconds = useSecondsUntil(convertToLocalJSDate(endTime).getTime());
  if (seconds > 0) return <Countdown endTime={isLoading ? undefined : endTime} />;
  return (
    <Text h4 bold ternary style={{ marginStart: SIZES.BASE / 2 }}>
      {t('encounterScr:timeEnded')}
    </Text>
  );
}
