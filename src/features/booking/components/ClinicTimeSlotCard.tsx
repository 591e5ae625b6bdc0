import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { entryName } from '@/features/clinics/shared/clinicTexts';
import { COLORS, SIZES } from '@/foundation/theme';
import { clinicTimeText } from '../rules/slotTexts';
import type { ClinicSlot } from '../state/types';
import { stepStyles } from './styles';

interface ClinicTimeSlotCardProps {
  item: ClinicSlot;
  /** Only a screen reader tells that the slot is chosen: the card looks the same. */
  chosen: boolean;
  onPress: () => void;
}

export function ClinicTimeSlotCard({ item, chosen, onPress }: ClinicTimeSlotCardProps) {
  return (
    <Touchable role="radio" aria-checked={chosen} onPress={onPress} style={[stepStyles.third, styles.tile]}>
      <Text h4 bold center color={COLORS.PRIMARY}>
        {clinicTimeText(item.startDateTime)}
      </Text>
      <Text h5 center numberOfLines={3} color={COLORS.TEXT_PRIMARY}>
        {entryName(item)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    justifyContent: 'flex-start',
    marginVertical: SIZES.BASE / 4,
    paddingHorizontal: SIZES.BASE / 4,
    paddingVertical: SIZES.BASE / 2,
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.WHITE,
  },
});
