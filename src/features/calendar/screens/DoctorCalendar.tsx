/*
 * Shows a doctor's calendar either as a month grid or as a list, with a button that switches
 * between them. Pressing a day in the grid stores that day and opens the list on it, while the
 * list reports its own day changes back into the same state. The views, the legend and the add
 * button are drawn from inside `Loaded`, but the back arrow and the switch stay outside it and do
 * not depend on the reading.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useAtTime } from '@/foundation/clock';
import { convertToCalendarDate } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import type { CalendarItem } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import type { Reading } from '@/store/useRead';
import { Legend } from '../components/Legend';
import { MonthList } from '../components/MonthList';
import { MonthView } from '../components/MonthView';
import type { CalendarEvents } from '../rules/calendarEvents';

interface DoctorCalendarProps {
  calendarEvents: Reading<CalendarEvents>;
  onBack: () => void;
  onAdd: () => void;
  /**
   * Reached from the list only. A press in the month grid selects a day instead.
   */
  onOpen: (item: CalendarItem) => void;
}

export function DoctorCalendar({ calendarEvents, onBack, onAdd, onOpen }: DoctorCalendarProps) {
  const [showsList, setShowsList] = useState(false);
  const today = useAtTime((now) => convertToCalendarDate(new Date(now)));
  // The default applies while no day has been chosen, so the selection follows `today`: 31
  // December becomes 1 January at midnight. Passing `today` to `useState` would freeze it at its
  // first value. Once a day is chosen, midnight no longer moves it.
  const [selectedDate = today, setSelectedDate] = useState<string>();

  // Both updates land in one render, so the list mounts with the pressed day already selected.
  function listMonthOf(day: string) {
    setSelectedDate(day);
    setShowsList(true);
  }

  return (
    <GlobalWrapper style={styles.page}>
      <View style={styles.top}>
        <IconButton name="backArrow" label={t('Generic:goBack')} onPress={onBack} style={styles.arrow} />
        <Touchable role="button" onPress={() => setShowsList(!showsList)} style={styles.switch}>
          <Text h4 bold>
            {t(showsList ? 'Calendar:monthlyView' : 'Calendar:dailyView')}
          </Text>
        </Touchable>
      </View>
      <Loaded read={calendarEvents} skeleton={<LoadingAnimation />}>
        {(events) => (
          <>
            <View style={styles.body}>
              {showsList ? (
                <MonthList events={events} day={selectedDate} onDayChange={setSelectedDate} onOpen={onOpen} />
              ) : (
                <MonthView events={events} onDayPress={listMonthOf} />
              )}
            </View>
            <Legend />
            <Button
              main
              primary
              left={<Icon name="plus" size={20} color={COLORS.WHITE} />}
              text={t('Calendar:addAvailability')}
              onPress={onAdd}
            />
          </>
        )}
      </Loaded>
    </GlobalWrapper>
  );
}

/**
 * `body` takes the height that is left over, which keeps the legend and the button below it.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE / 2, paddingVertical: SIZES.BASE / 2 },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  arrow: { marginStart: -SIZES.BASE / 2 },
  switch: { justifyContent: 'center' },
  body: { flex: 1 },
});
