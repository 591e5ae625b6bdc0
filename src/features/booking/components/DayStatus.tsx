import { RetryRow } from '@/components/RetryRow';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import type { PatientAvailabilitySlot } from '@/records';
import type { MonthSlots } from '../hooks/useMonthSlots';
import { dayText } from '../rules/slotTexts';
import type { Day } from '../state/types';
import { Fact } from './Fact';
import { FactSkeleton } from './FactSkeleton';

export interface DayStatusProps {
  selectedDay: Day | null;
  daySlots: PatientAvailabilitySlot[];
  month: MonthSlots;
  wordDay?: (day: Day) => string;
}

/** The chosen day, or in words why the patient cannot go on yet. */
export function DayStatus({ selectedDay, daySlots, month, wordDay = dayText }: DayStatusProps) {
  if (!month.slots) return month.failed ? <RetryRow onRetry={month.reload} /> : <FactSkeleton />;
  if (selectedDay && daySlots.length > 0) {
    return <Fact prominent label={t('availabilities:selectedDate')} value={wordDay(selectedDay)} />;
  }
  return (
    <Text h3 center>
      {t(selectedDay ? 'Availabilities:noAvailabilities' : 'AppointmentsScreen:pleaseSelecttheDate')}
    </Text>
  );
}
