import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { stepStyles } from './styles';

/** The button that opens the calendar. */
export function FindAnotherDate({ underOr, onPress }: { underOr: boolean; onPress: () => void }) {
  return (
    <>
      {underOr && (
        <Text h4 bold center>
          {t('registerScreen:or')}
        </Text>
      )}
      <Touchable role="button" onPress={onPress} style={stepStyles.dayCard}>
        <Icon name="calendar" color={COLORS.SECONDARY} />
        <Text h3 medium ternary>
          {t('BookAppointment:findAnother')}
        </Text>
      </Touchable>
    </>
  );
}
