import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { entryName } from '@/features/clinics/shared/clinicTexts';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { QuickDay } from '../rules/clinicSlots';
import { shortDayText } from '../rules/slotTexts';
import type { Day } from '../state/types';
import { stepStyles } from './styles';

interface ClinicAvailabilityCardProps {
  list: QuickDay[];
  selectedDay: Day | null;
  onSelectAvailability: (day: Day) => void;
}

/** The nearest days, each with the clinics at which the doctor is free. The line under them shows which is chosen. */
export function ClinicAvailabilityCard({
  list,
  selectedDay,
  onSelectAvailability,
}: ClinicAvailabilityCardProps) {
  return (
    <Block role="radiogroup" aria-label={t('DoctorsListing:selectDate')} style={stepStyles.rows}>
      {list.map(({ day, slots }) => (
        <Touchable
          key={day}
          role="radio"
          aria-checked={day === selectedDay}
          onPress={() => onSelectAvailability(day)}
          style={[stepStyles.dayCard, styles.card]}
        >
          <Text h3 bold left ternary style={styles.day}>
            {shortDayText(day)}
          </Text>
          <Block style={styles.clinics}>
            {slots.map((slot) => (
              <Block key={slot.clinicId} style={styles.pill}>
                <Text h5 center numberOfLines={2}>
                  {entryName(slot)}
                </Text>
              </Block>
            ))}
          </Block>
        </Touchable>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: SIZES.BASE * 0.75 },
  day: { flex: 2 },
  clinics: { flex: 3, gap: SIZES.BASE / 4 },
  pill: {
    paddingHorizontal: SIZES.BASE / 2,
    paddingVertical: SIZES.BASE / 4,
    borderRadius: SIZES.BASE,
    backgroundColor: COLORS.GREY_LIGHT,
  },
});
