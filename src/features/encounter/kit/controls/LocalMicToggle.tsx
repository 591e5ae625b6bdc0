/*
 * Mutes or unmutes the own microphone by dispatching LocalMuteAudio.
 */
import { useContext } from 'react';
import { t } from '@/foundation/i18n';
import { LocalContext, PropsContext, RtcContext } from '../contexts';
import { kitStyles } from '../kitStyles';
import { KitButton } from './KitButton';

export function LocalMicToggle() {
  const { dispatch } = useContext(RtcContext);
  const { styleProps } = useContext(PropsContext);
  // The current state is also the new muted value: with audio true, a press sends true, which
  // mutes. Without a local user the button shows as muted.
  const { audio = false } = useContext(LocalContext);
  return (
    <KitButton
      name={audio ? 'mic' : 'micOff'}
      label={t(audio ? 'videoCall:mute' : 'videoCall:unmute')}
      style={[kitStyles.localButton, styleProps?.localBtnStyles?.muteLocalAudio]}
      onPress={() => dispatch?.({ type: 'LocalMuteAudio', value: [audio] })}
    />
  );
}
