/*
 * The heading of a chat: the other person's name and, for a doctor, a second line with the
 * specialities.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { directionOf } from '@/components/TypedText/directionOf';
import { SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';

interface ChatTitleProps {
  nickname?: string;
  /** The other person is a doctor, whose title and specialities are shown as well. */
  isDoctor: boolean;
  appointment: AppointmentDTO | null;
}

export function ChatTitle({ nickname, isDoctor, appointment }: ChatTitleProps) {
  // Without this, a doctor whose nickname is not there yet would be shown as "Dr. undefined".
  if (!nickname) return null;
  const title = isDoctor ? `Dr. ${nickname}` : nickname;
  const specialities = appointment?.doctor?.specialities?.map(({ specialityName }) => specialityName);
  // Empty names are dropped first, so 'Cardiology', '' and 'Surgery' give "Cardiology, Surgery"
  // without a stray comma. The result can also be false, undefined or an empty string, and `!!`
  // below keeps an empty string from being rendered outside a `Text`.
  const secondLine = isDoctor && specialities?.filter(Boolean).join(', ');
  return (
    <View style={styles.block}>
      <Text
        h2
        bold
        white
        center
        role="heading"
        numberOfLines={1}
        style={{ writingDirection: directionOf(title) }}
      >
        {title}
      </Text>
      {!!secondLine && (
        <Text h5 white center numberOfLines={1}>
          {secondLine}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignSelf: 'stretch', paddingVertical: SIZES.BASE / 2 } });
