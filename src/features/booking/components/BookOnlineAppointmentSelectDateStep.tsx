import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { MonthCalendar } from '@/components/MonthCalendar';
import { useNow } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { dayAt, dayOf, lastBookableDay } from '../rules/slots';
import type { Day } from '../state/types';
import { Confirmation } from './Confirmation';
import { DayStatus, type DayStatusProps } from './DayStatus';
import { stepStyles } from './styles';

interface SelectDateStepProps extends DayStatusProps {
  /** While no day is chosen, the calendar shows the month of this day, or else the current month. */
  turnedTo?: Day | null;
  onDaySelect: (day: Day) => void;
  onMonthChange: (day: Day) => void;
}

export function BookOnlineAppointmentSelectDateStep({
  turnedTo,
  onDaySelect,
  onMonthChange,
  ...status
}: SelectDateStepProps) {
  const { selectedDay, month } = status;
  const now = useNow();
  const today = dayAt(now);
  const marks = (month.slots ?? []).map((slot) => [dayOf(slot), t('AppointmentWizard:hasFreeTimes')]);
  return (
    <>
      <Block style={[stepStyles.card, styles.calendar]}>
        <MonthCalendar
          month={selectedDay ?? turnedTo ?? today}
          selectedDay={selectedDay}
          minDay={today}
          maxDay={lastBookableDay(now)}
          marks={Object.fromEntries(marks)}
          onDayPress={onDaySelect}
          onMonthChange={onMonthChange}
        />
      </Block>
      <Confirmation of={selectedDay}>
        <DayStatus {...status} />
      </Confirmation>
    </>
  );
}

const styles = StyleSheet.create({ calendar: { padding: SIZES.BASE / 2 } });
