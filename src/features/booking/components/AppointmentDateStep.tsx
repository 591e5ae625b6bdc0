import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useNow } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { DoctorDTO, PatientAvailabilitySlot, ServerDateTime } from '@/records';
import { quickDates } from '../rules/slots';
import { dayAndTimeText } from '../rules/slotTexts';
import type { Day } from '../state/types';
import { Confirmation } from './Confirmation';
import { DayStatus, type DayStatusProps } from './DayStatus';
import { Fact } from './Fact';
import { FindAnotherDate } from './FindAnotherDate';
import { stepStyles } from './styles';

interface AppointmentDateStepProps extends DayStatusProps {
  doctor: DoctorDTO;
  slot?: PatientAvailabilitySlot;
  /** Each day is offered with its first free time, so the patient chooses both. */
  onSelect: (day: Day, slotStart: ServerDateTime) => void;
  onFindAnother: () => void;
}

export function AppointmentDateStep({
  doctor,
  slot,
  onSelect,
  onFindAnother,
  ...status
}: AppointmentDateStepProps) {
  const offered = quickDates(doctor, useNow());
  return (
    <>
      <Block role="radiogroup" aria-label={t('DoctorsListing:selectDate')} style={styles.days}>
        {offered.map(({ day, slot: { startTime } }) => {
          const chosen = day === status.selectedDay;
          return (
            <Touchable
              key={day}
              role="radio"
              aria-checked={chosen}
              onPress={() => onSelect(day, startTime)}
              style={[stepStyles.dayCard, chosen && stepStyles.chosen]}
            >
              <Text h3 bold center color={chosen ? COLORS.WHITE : COLORS.TEXT_TERNARY}>
                {dayAndTimeText(startTime)}
              </Text>
            </Touchable>
          );
        })}
      </Block>
      <FindAnotherDate underOr={offered.length > 0} onPress={onFindAnother} />
      <Confirmation of={slot?.startDateTime ?? status.selectedDay}>
        {slot ? (
          <Fact prominent label={t('loginScreen:SelectedTime')} value={dayAndTimeText(slot.startDateTime)} />
        ) : (
          status.selectedDay && <DayStatus {...status} />
        )}
      </Confirmation>
    </>
  );
}

const styles = StyleSheet.create({ days: { gap: SIZES.BASE } });
