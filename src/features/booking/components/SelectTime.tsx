import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TourStep, useTourOnce } from '@/components/Tour';
import { getPriceText } from '@/foundation/format/PriceUtils';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { PatientAvailabilitySlot, ServerDateTime } from '@/records';
import { isMorning } from '../rules/slots';
import { dayText, lengthText, timeText } from '../rules/slotTexts';
import type { Day } from '../types';
import { Fact } from './Fact';
import { stepStyles } from './styles';
import { tourStop } from './tourStop';

interface SelectTimeProps {
  selectedDay: Day | null;
  daySlots: PatientAvailabilitySlot[];
  slot?: PatientAvailabilitySlot;
  onSelect: (slotStart: ServerDateTime) => void;
}

const NOT_YET = '–';

export function SelectTime({ selectedDay, daySlots, slot, onSelect }: SelectTimeProps) {
  useTourOnce('SelectTimeOverlay', 700);
  const halves = [
    { title: t('doctorProfile:morning'), slots: daySlots.filter(isMorning) },
    { title: t('doctorProfile:afternoon'), slots: daySlots.filter((each) => !isMorning(each)) },
  ].filter(({ slots }) => slots.length > 0);

  return (
    <>
      {selectedDay && (
        <Block style={stepStyles.card}>
          <Text h1 bold center ternary>
            {dayText(selectedDay)}
          </Text>
        </Block>
      )}
      {/* There before a time is chosen, so that the tiles do not move under the finger. */}
      <Block row space="evenly">
        <Fact prominent label={t('Calendar:duration')} value={slot ? lengthText(slot) : NOT_YET} />
        <Block width={1} backgroundColor={COLORS.BORDER} />
        <Fact
          prominent
          label={t('doctorProfile:appointmentFee')}
          value={slot ? getPriceText(slot.fee) : NOT_YET}
        />
      </Block>
      <TourStep {...tourStop('Search', 1)}>
        <Text h4 left>
          {t(halves.length > 0 ? 'doctorProfile:selectTimeMsg' : 'Availabilities:noAvailabilities')}
        </Text>
      </TourStep>
      {halves.map(({ title, slots }) => (
        <Block key={title} role="radiogroup" aria-label={title}>
          <Text h3 bold left ternary>
            {title}
          </Text>
          <Block row style={styles.grid}>
            {slots.map(({ startDateTime }) => (
              <TimeTile
                key={startDateTime}
                time={timeText(startDateTime)}
                chosen={startDateTime === slot?.startDateTime}
                onPress={() => onSelect(startDateTime)}
              />
            ))}
          </Block>
        </Block>
      ))}
    </>
  );
}

function TimeTile({ time, chosen, onPress }: { time: string; chosen: boolean; onPress: () => void }) {
  return (
    <Touchable role="radio" aria-checked={chosen} onPress={onPress} style={styles.target}>
      <Block middle style={[styles.tile, chosen && stepStyles.chosen]}>
        <Text h4 medium bold={isRTL} color={chosen ? COLORS.WHITE : COLORS.PRIMARY}>
          {time}
        </Text>
      </Block>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap', columnGap: '5%', marginTop: SIZES.BASE / 4 },
  target: { width: '29.9%', minHeight: SIZES.TOUCH_TARGET, justifyContent: 'center' },
  tile: { minHeight: SIZES.BASE * 2, borderRadius: SIZES.BASE, backgroundColor: COLORS.WHITE },
});
