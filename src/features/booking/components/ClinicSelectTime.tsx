import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import type { ClinicWizard } from '../hooks/useClinicWizard';
import { isSameSlot } from '../rules/clinicSlots';
import { weekdayText } from '../rules/slotTexts';
import { ChosenDay } from './ChosenDay';
import { ClinicTimeSlotCard } from './ClinicTimeSlotCard';
import { DayHalves } from './DayHalves';

export function ClinicSelectTime({ state, actions }: ClinicWizard) {
  const { selectedDay, daySlots, slot, price } = state;
  return (
    <>
      <ChosenDay day={selectedDay && weekdayText(selectedDay)} slot={slot} fee={price} />
      <Text h4 left>
        {t(daySlots.length > 0 ? 'doctorProfile:selectTimeMsg' : 'Availabilities:noAvailabilities')}
      </Text>
      <DayHalves
        daySlots={daySlots}
        tile={(item) => (
          <ClinicTimeSlotCard
            key={`${item.clinicId} ${item.startDateTime}`}
            item={item}
            chosen={isSameSlot(item, slot)}
            onPress={() => actions.onSlotSelect(item)}
          />
        )}
      />
    </>
  );
}
