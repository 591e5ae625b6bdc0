import { useNow } from '@/foundation/clock';
import type { ClinicWizard } from '../hooks/useClinicWizard';
import { quickDays } from '../rules/clinicSlots';
import { ClinicAvailabilityCard } from './ClinicAvailabilityCard';
import { Confirmation } from './Confirmation';
import { DayStatus } from './DayStatus';
import { FindAnotherDate } from './FindAnotherDate';

export function ClinicSelectDate({ state, actions }: ClinicWizard) {
  const list = quickDays(state.clinics, useNow());
  return (
    <>
      {list.length > 0 && (
        <ClinicAvailabilityCard
          list={list}
          selectedDay={state.selectedDay}
          onSelectAvailability={actions.onDaySelect}
        />
      )}
      <FindAnotherDate underOr onPress={actions.findAnotherDate} />
      <Confirmation of={state.selectedDay}>{state.selectedDay && <DayStatus {...state} />}</Confirmation>
    </>
  );
}
