import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { canKeepChatting } from '@/features/appointments/shared/appointmentRules';
import { useAtTime } from '@/foundation/clock';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';

interface ChatEndedFooterProps {
  appointment: AppointmentDTO;
  /** The appointment is being read again after a change. */
  isOutdated: boolean;
  onKeepChatting: () => void;
}

/** Says why a chat is closed, and offers more time where it can be had. */
export function ChatEndedFooter({ appointment, isOutdated, onKeepChatting }: ChatEndedFooterProps) {
  const hasBegun = useAtTime((now) => !(now < +convertToLocalJSDate(appointment.startTime)));
  // A visit that was called off has no start to wait for, and no chat to go on with.
  const takesPlace = canKeepChatting(appointment);
  return (
    <View style={styles.footer}>
      <Icon name="hourglass" size={SIZES.ICON_LARGE} />
      <Text center ternary h4={!hasBegun} h3={hasBegun} bold={hasBegun}>
        {t(hasBegun ? 'chat:timeEnded' : takesPlace ? 'chat:notStarted' : 'conversations:cannotSendMessage')}
      </Text>
      {hasBegun && takesPlace && (
        <Button
          primary
          main
          width="80%"
          text={t('chat:keepChatting')}
          disabled={isOutdated}
          onPress={onKeepChatting}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center' },
  footer: {
    alignItems: 'center',
    gap: SIZES.BASE * 0.75,
    padding: SIZES.BASE,
    backgroundColor: COLORS.WHITE,
  },
});
