import { useState } from 'react';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { TourProvider } from '@/components/Tour';
import type { ScreenProps } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { SelectTime } from '../components/SelectTime';
import { dayOf } from '../rules/slots';

/** Offers the times of one day on a page of their own. The app never opens it, but its name must stay. */
export function SelectTimeScreen({ route }: ScreenProps<'SelectTime'>) {
  const [slotStart, setSlotStart] = useState<string>();
  const slots = route.params?.selectdDatesTime ?? [];
  const slot = slots.find(({ startDateTime }) => startDateTime === slotStart);
  return (
    <GlobalWrapper scroll style={{ gap: SIZES.BASE }}>
      <TourProvider>
        <SelectTime
          selectedDay={slots[0] ? dayOf(slots[0]) : null}
          daySlots={slots}
          slot={slot}
          onSelect={setSlotStart}
        />
      </TourProvider>
    </GlobalWrapper>
  );
}
