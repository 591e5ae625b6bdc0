/*
 * Offers the amounts of a card top-up as a group of radio buttons. The component keeps no choice
 * itself: a press reports the chip to the parent, and the chip is marked once the parent passes it
 * back as `chosen`.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { CHIPS, type Chip } from '../hooks/useCardTopUp';

interface AmountChipsProps {
  /**
   * While it is undefined, no chip is marked.
   */
  chosen?: Chip;
  disabled: boolean;
  onChoose: (chip: Chip) => void;
}

/**
 * The chip `other` gets a translated word, and the rest show their value in dollars: a chip of 20
 * would read `20 $`.
 */
export function AmountChips({ chosen, disabled, onChoose }: AmountChipsProps) {
  return (
    <Block row role="radiogroup" aria-label={t('Wallet:amount')} style={styles.row}>
      {CHIPS.map((chip) => (
        <Touchable
          key={chip}
          role="radio"
          aria-checked={chip === chosen}
          disabled={disabled}
          onPress={() => onChoose(chip)}
          style={[styles.chip, chip === chosen && styles.chosen]}
        >
          <Text h4 bold white={chip === chosen}>
            {chip === 'other' ? t('healthRecords:other') : `${chip} $`}
          </Text>
        </Touchable>
      ))}
    </Block>
  );
}

/**
 * Chips wrap onto further rows and grow to fill them. A radius of half the minimum height rounds
 * their ends.
 */
const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', gap: 6 },
  chip: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: SIZES.TOUCH_TARGET,
    paddingHorizontal: SIZES.BASE / 2,
    borderWidth: 1.5,
    borderRadius: SIZES.TOUCH_TARGET / 2,
    borderColor: COLORS.PRIMARY,
    backgroundColor: COLORS.WHITE,
  },
  chosen: { backgroundColor: COLORS.PRIMARY },
});
