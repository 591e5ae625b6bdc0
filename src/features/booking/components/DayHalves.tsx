import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { PatientAvailabilitySlot } from '@/records';
import { isMorning } from '../rules/slots';

interface DayHalvesProps<Slot> {
  daySlots: Slot[];
  /** Draws a slot: a radio with a key, as wide as `stepStyles.third`. */
  tile: (slot: Slot) => ReactElement;
}

/** A day's slots in a grid for the morning and one for the afternoon. */
export function DayHalves<Slot extends PatientAvailabilitySlot>({ daySlots, tile }: DayHalvesProps<Slot>) {
  const halves = [
    { title: t('doctorProfile:morning'), slots: daySlots.filter(isMorning) },
    { title: t('doctorProfile:afternoon'), slots: daySlots.filter((each) => !isMorning(each)) },
  ].filter(({ slots }) => slots.length > 0);

  return halves.map(({ title, slots }) => (
    <Block key={title} role="radiogroup" aria-label={title}>
      <Text h3 bold left ternary>
        {title}
      </Text>
      <Block row style={styles.grid}>
        {slots.map(tile)}
      </Block>
    </Block>
  ));
}

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap', columnGap: '5%', marginTop: SIZES.BASE / 4 },
});
