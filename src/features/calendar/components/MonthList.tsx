import { useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { MonthBar } from '@/components/MonthCalendar';
import { NoDataFound } from '@/components/NoDataFound';
import { useTextGrowth } from '@/components/useTextGrowth';
import type { CalendarItem } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { openingDayOf, placeOfDay, rowsOfMonth, type CalendarEvents } from '../rules/calendarEvents';
import { TimeLineRow } from './TimeLineRow';

/** All rows are equally high, so that the list can open in its middle. */
const ROW_HEIGHT = SIZES.BASE * 4.25;

interface MonthListProps {
  events: CalendarEvents;
  /** The list shows the month of this day, and opens at the day. */
  day: string;
  onDayChange: (day: string) => void;
  onOpen: (item: CalendarItem) => void;
}

export function MonthList({ events, day, onDayChange, onOpen }: MonthListProps) {
  const [room, setRoom] = useState(useWindowDimensions().height);
  const height = ROW_HEIGHT * useTextGrowth();
  const rows = rowsOfMonth(events, day);
  // A list that opens in its middle draws the rows above only once it scrolls, so one that fits opens at the top.
  const scrolls = rows.length * height > room;
  return (
    <>
      <MonthBar month={day} onMonthChange={(month) => onDayChange(openingDayOf(month))} />
      {rows.length === 0 ? (
        <NoDataFound />
      ) : (
        <FlatList
          // A new key makes the list open at the new day.
          key={`${day} ${scrolls}`}
          role="list"
          data={rows}
          renderItem={({ item: row }) => <TimeLineRow {...row} height={height} onOpen={onOpen} />}
          getItemLayout={(_rows, index) => ({ index, length: height, offset: index * height })}
          initialScrollIndex={scrolls ? placeOfDay(rows, day) : undefined}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
          windowSize={5}
          showsVerticalScrollIndicator={false}
        />
      )}
    </>
  );
}
