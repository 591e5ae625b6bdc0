import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import type { PatientAvailabilitySlot, Usd } from '@/records';
import { usePrices } from '@/store/usePrices';
import { minutesOf } from '../rules/slots';
import { Fact } from './Fact';
import { stepStyles } from './styles';

interface ChosenDayProps {
  /** The day in words. */
  day: string | null;
  slot?: PatientAvailabilitySlot;
  fee?: Usd | null;
}

const NOT_YET = '–';

/** The head of a time step: the day, and the length and price of the chosen slot. */
export function ChosenDay({ day, slot, fee }: ChosenDayProps) {
  const prices = usePrices();
  return (
    <>
      {day && (
        <Block style={stepStyles.card}>
          <Text h1 bold center ternary>
            {day}
          </Text>
        </Block>
      )}
      {/* Shown even before a time is chosen, so that the tiles below do not move under the finger. */}
      <Block row space="evenly">
        <Fact prominent label={t('Calendar:duration')} value={slot ? String(minutesOf(slot)) : NOT_YET} />
        <Block width={1} backgroundColor={COLORS.BORDER} />
        <Fact prominent label={t('doctorProfile:appointmentFee')} value={prices.text(fee) || NOT_YET} />
      </Block>
    </>
  );
}
