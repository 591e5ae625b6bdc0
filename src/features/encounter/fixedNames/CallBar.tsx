/*
 * Draws the buttons of a running call and hands each press to the functions it was given. It holds
 * no state: whether picture and sound are sent comes in as props, and the toggles ask the owner to
 * change them. Rejoining is the one action with steps of its own, since it ends the session and
 * then replaces the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HangUpButton } from '@/components/HangUpButton';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { RoundButton } from '@/components/RoundButton';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentId } from '@/records';

export interface CallBarProps {
  /**
   * `reset` is all the bar uses, so a caller can pass a plain object with that one function.
   */
  navigation: Pick<Navigation, 'reset'>;
  appointmentId: AppointmentId;
  setLeaveCallModalVisibility: (visible: boolean) => void;
  terminateSession: (ended: boolean) => void;
  publishVideo: boolean;
  toggleVideo: () => void;
  publishAudio: boolean;
  toggleAudio: () => void;
}

/**
 * The controls of a call that the screen runs by itself, without `VideoCallKit`. The `children`, which differ
 * by role, come first in the card.
 */
export function CallBar({ children, ...call }: CallBarProps & { children?: ReactNode }) {
  const { navigation, appointmentId, publishVideo, publishAudio } = call;

  // The session is ended before the page is replaced. With appointment 7 both steps happen; with 0
  // or no id the session is left alone, but the user is still led to the rejoin page.
  function rejoin() {
    if (appointmentId) call.terminateSession(true);
    // The reset leaves a single route, so going back from it does not return to this call page.
    navigation.reset({ index: 0, routes: [{ name: 'EncounterRejoin', params: { appointmentId } }] });
  }

  // The icon shows the present state, while its label names what a press will do: with
  // `publishVideo` true, the `video` icon carries the label for switching the camera off.
  return (
    <View style={styles.bar}>
      <View style={styles.buttons}>
        <HangUpButton onPress={() => call.setLeaveCallModalVisibility(true)} />
        <RoundButton
          onlyIcon
          round
          color={COLORS.AGORA_BTNS}
          aria-label={t('encounterScr:rejoinEncounter')}
          icon={<Icon name="refresh" color={COLORS.WHITE} />}
          onPress={rejoin}
          style={styles.rejoin}
        />
      </View>
      <View style={styles.card}>
        <View style={styles.own}>{children}</View>
        <IconButton
          name={publishVideo ? 'video' : 'videoOff'}
          label={t(publishVideo ? 'videoCall:cameraOff' : 'videoCall:cameraOn')}
          color={COLORS.TEXT_TERNARY}
          onPress={call.toggleVideo}
        />
        <IconButton
          name={publishAudio ? 'microphone' : 'microphoneOff'}
          label={t(publishAudio ? 'videoCall:mute' : 'videoCall:unmute')}
          color={COLORS.TEXT_TERNARY}
          onPress={call.toggleAudio}
        />
      </View>
    </View>
  );
}

/**
 * `own` takes up the free width, which keeps the two icon buttons at the end of the card even
 * without children.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: SIZES.BASE / 2 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  rejoin: { width: 50, height: 50 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 327,
    maxWidth: '100%',
    height: 52,
    paddingHorizontal: SIZES.BASE / 4,
    borderRadius: 8,
    // The picture shines through the card, not through what lies on it.
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    shadowColor: COLORS.SECONDARY,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
  },
  own: { flex: 1, alignItems: 'flex-start' },
});
