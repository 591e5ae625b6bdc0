/*
 * Puts the controls of one user side by side as a single bar. Each button can be left out, and
 * appears by default.
 */
import { useContext } from 'react';
import { View } from 'react-native';
import { PropsContext } from '../contexts';
import { kitStyles } from '../kitStyles';
import type { RtcUser } from '../types';
import { RemoteCameraToggle } from './RemoteCameraToggle';
import { RemoteMicToggle } from './RemoteMicToggle';
import { RemoteSwapButton } from './RemoteSwapButton';

interface RemoteControlRowProps {
  user: RtcUser;
  showMuteRemoteAudio?: boolean;
  showMuteRemoteVideo?: boolean;
  showRemoteSwap?: boolean;
}

/**
 * For the own picture the microphone and camera buttons render nothing, so only the swap button
 * remains. Without the swap button, the camera button takes over the rounded end.
 */
export function RemoteControlRow({
  user,
  showMuteRemoteAudio = true,
  showMuteRemoteVideo = true,
  showRemoteSwap = true,
}: RemoteControlRowProps) {
  const { styleProps } = useContext(PropsContext);
  return (
    <View style={[kitStyles.remoteRow, styleProps?.remoteBtnContainer]}>
      {showMuteRemoteAudio && <RemoteMicToggle user={user} />}
      {showMuteRemoteVideo && <RemoteCameraToggle user={user} rightButton={!showRemoteSwap} />}
      {showRemoteSwap && <RemoteSwapButton user={user} />}
    </View>
  );
}
