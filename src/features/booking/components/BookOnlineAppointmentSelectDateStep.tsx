import { lazy, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Loading } from '@/components/Loading';
import { SIZES } from '@/foundation/theme';
import { dayOf } from '../rules/slots';
import type { Day } from '../types';
import { DayStatus, type DayStatusProps } from './DayStatus';
import { stepStyles } from './styles';

const MonthCalendar = lazy(async () => ({ default: (await import('./MonthCalendar')).MonthCalendar }));

interface SelectDateStepProps extends DayStatusProps {
  onDaySelect: (day: Day) => void;
}

export function BookOnlineAppointmentSelectDateStep({ onDaySelect, ...status }: SelectDateStepProps) {
  return (
    <>
      <Block style={[stepStyles.card, styles.calendar]}>
        <Suspense fallback={<Loading />}>
          <MonthCalendar
            selectedDay={status.selectedDay}
            daysWithSlots={status.month.slots?.map(dayOf) ?? []}
            onDaySelect={onDaySelect}
          />
        </Suspense>
      </Block>
      <DayStatus {...status} />
    </>
  );
}

const styles = StyleSheet.create({
  // As high as a month of five weeks, so that little jumps when the calendar has loaded.
  calendar: { minHeight: 330, padding: SIZES.BASE / 2 },
});
