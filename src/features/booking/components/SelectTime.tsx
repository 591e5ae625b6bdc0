import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TourStep, useTourOnce } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { PatientAvailabilitySlot, ServerDateTime } from '@/records';
import { dayText, timeText } from '../rules/slotTexts';
import type { Day } from '../state/types';
import { ChosenDay } from './ChosenDay';
import { DayHalves } from './DayHalves';
import { stepStyles } from './styles';
import { tourStop } from './tourStop';

interface SelectTimeProps {
  selectedDay: Day | null;
  daySlots: PatientAvailabilitySlot[];
  slot?: PatientAvailabilitySlot;
  onSelect: (slotStart: ServerDateTime) => void;
}

export function SelectTime({ selectedDay, daySlots, slot, onSelect }: SelectTimeProps) {
  useTourOnce('SelectTimeOverlay', 700);
  return (
    <>
      <ChosenDay day={selectedDay && dayText(selectedDay)} slot={slot} fee={slot?.fee} />
      <TourStep textAbove {...tourStop('Search', 1)} style={stepStyles.tourRoom}>
        <Text h4 left>
          {t(daySlots.length > 0 ? 'doctorProfile:selectTimeMsg' : 'Availabilities:noAvailabilities')}
        </Text>
      </TourStep>
      <DayHalves
        daySlots={daySlots}
        tile={({ startDateTime }) => (
          <TimeTile
            key={startDateTime}
            time={timeText(startDateTime)}
            chosen={startDateTime === slot?.startDateTime}
            onPress={() => onSelect(startDateTime)}
          />
        )}
      />
    </>
  );
}

function TimeTile({ time, chosen, onPress }: { time: string; chosen: boolean; onPress: () => void }) {
  return (
    <Touchable role="radio" aria-checked={chosen} onPress={onPress} style={stepStyles.third}>
      <Block middle style={[styles.tile, chosen && stepStyles.chosen]}>
        <Text h4 medium color={chosen ? COLORS.WHITE : COLORS.PRIMARY}>
          {time}
        </Text>
      </Block>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { minHeight: SIZES.BASE * 2, borderRadius: SIZES.BASE, backgroundColor: COLORS.WHITE },
});
