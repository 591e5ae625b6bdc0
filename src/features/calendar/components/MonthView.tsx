/*
 * Shows the events of a month as marks and dots on a calendar whose last day moves along with the
 * clock. The month in view is its only state; a pressed day goes to the parent.
 */
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { MonthCalendar } from '@/components/MonthCalendar';
import { ScrollArea } from '@/components/ScrollArea';
import { useNow } from '@/foundation/clock';
import { convertToCalendarDate } from '@/foundation/format/dates';
import { dateAfter3Months } from '@/foundation/format/fromNow';
import { card, SIZES } from '@/foundation/theme';
import { dotsOf, marksOf, type CalendarEvents } from '../rules/calendarEvents';

interface MonthViewProps {
  events: CalendarEvents;
  onDayPress: (day: string) => void;
}

/** The calendar of a month. It opens at the current month each time. */
export function MonthView({ events, onDayPress }: MonthViewProps) {
  const now = useNow();
  const today = convertToCalendarDate(new Date(now));
  // Stays undefined until the user changes the month, so until then the view follows `today`, even
  // past midnight.
  const [month = today, setMonth] = useState<string>();
  // Kept between renders since the clock can cause a render while the events are the same.
  const marks = useMemo(() => marksOf(events), [events]);
  return (
    <ScrollArea contentContainerStyle={styles.card}>
      <MonthCalendar
        mondayFirst
        month={month}
        maxDay={convertToCalendarDate(dateAfter3Months(now))}
        selectedDay={today}
        marks={marks}
        dotsOf={(day) => dotsOf(events[day])}
        onDayPress={onDayPress}
        onMonthChange={setMonth}
      />
    </ScrollArea>
  );
}

const styles = StyleSheet.create({ card: { ...card, padding: SIZES.BASE / 4 } });
