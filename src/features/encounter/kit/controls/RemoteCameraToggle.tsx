/*
 * Hides or shows the picture of another user on this side, by telling the engine and then
 * recording the change through dispatch.
 */
import { useContext } from 'react';
import { t } from '@/foundation/i18n';
import { PropsContext, RtcContext } from '../contexts';
import { kitStyles, separator } from '../kitStyles';
import type { RtcUser } from '../types';
import { KitButton } from './KitButton';

interface RemoteCameraToggleProps {
  user: RtcUser;
  /** This button is the last of its bar. */
  rightButton: boolean;
}

export function RemoteCameraToggle({ user, rightButton }: RemoteCameraToggleProps) {
  const { RtcEngine, dispatch } = useContext(RtcContext);
  const { styleProps } = useContext(PropsContext);
  const { uid, video } = user;
  // The strip also holds the own picture, which has no remote stream to mute.
  if (uid === 'local') return null;
  return (
    <KitButton
      name={video ? 'videocam' : 'videocamOff'}
      label={t(video ? 'videoCall:hideOther' : 'videoCall:showOther')}
      style={[
        rightButton && [kitStyles.endOfBar, separator(styleProps?.theme)],
        styleProps?.remoteBtnStyles?.muteRemoteVideo,
      ]}
      onPress={() => {
        // The current state serves as the muted value: if video is true, the engine is told to
        // mute, and the same value goes to dispatch.
        RtcEngine?.muteRemoteVideo(uid, video);
        dispatch?.({ type: 'UserMuteRemoteVideo', value: [user, video] });
      }}
    />
  );
}
