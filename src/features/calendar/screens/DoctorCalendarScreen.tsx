import { useDeferredValue, useMemo } from 'react';
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import { t } from '@/foundation/i18n';
import type { CalendarItem, ScreenProps } from '@/foundation/routes';
import { useCalendar } from '../hooks/useCalendar';
import { calendarEventsOf } from '../rules/calendarEvents';
import { DoctorCalendar } from './DoctorCalendar';

export function DoctorCalendarScreen({ navigation }: ScreenProps<'Calendar'>) {
  useFullScreen();
  // Read again each time the page opens, since patients book and cancel meanwhile.
  const calendar = useCalendar({ when: 'opened' });
  // Deferred, so that hundreds of entries are not sorted and drawn in the frame in which they arrive.
  const held = useDeferredValue(calendar.data);
  const calendarEvents = useMemo(() => held && calendarEventsOf(held), [held]);

  function open(item: CalendarItem) {
    const headerTitle = t('availability' in item ? 'Calendar:availability' : 'Screen:appointment');
    navigation.navigate('ViewCalendarItemScreen', { item, isNew: false, headerTitle });
  }
  return (
    <DoctorCalendar
      calendarEvents={{ ...calendar, data: calendarEvents }}
      onBack={() => navigation.goBack()}
      onAdd={() => navigation.navigate('ViewCalendarItemScreen', { item: null, isNew: true })}
      onOpen={open}
    />
  );
}
