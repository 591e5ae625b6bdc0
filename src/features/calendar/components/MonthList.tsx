import { FlatList } from 'react-native';
import { MonthBar } from '@/components/MonthCalendar';
import { NoDataFound } from '@/components/NoDataFound';
import type { CalendarItem } from '@/foundation/routes';
import { rowsOfMonth, type CalendarEvents } from '../rules/calendarEvents';
import { TimeLineRow } from './TimeLineRow';

interface MonthListProps {
  events: CalendarEvents;
  /** Any day of it. */
  month: string;
  onMonthChange: (day: string) => void;
  onOpen: (item: CalendarItem) => void;
}

export function MonthList({ events, month, onMonthChange, onOpen }: MonthListProps) {
  const rows = rowsOfMonth(events, month);
  return (
    <>
      <MonthBar month={month} onMonthChange={onMonthChange} />
      {rows.length === 0 ? (
        <NoDataFound />
      ) : (
        <FlatList
          // Another month starts at its top.
          key={month}
          role="list"
          data={rows}
          renderItem={({ item: row }) => <TimeLineRow {...row} onOpen={onOpen} />}
          windowSize={5}
          showsVerticalScrollIndicator={false}
        />
      )}
    </>
  );
}
