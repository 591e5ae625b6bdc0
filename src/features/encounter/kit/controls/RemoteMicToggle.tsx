/*
 * Silences another user on this side only, or lets him be heard again, and records the change
 * through dispatch.
 */
import { useContext } from 'react';
import { t } from '@/foundation/i18n';
import { PropsContext, RtcContext } from '../contexts';
import { kitStyles, separator } from '../kitStyles';
import type { RtcUser } from '../types';
import { KitButton } from './KitButton';

export function RemoteMicToggle({ user }: { user: RtcUser }) {
  const { RtcEngine, dispatch } = useContext(RtcContext);
  const { styleProps } = useContext(PropsContext);
  const { uid, audio } = user;
  // The own microphone has its button in the bottom bar.
  if (uid === 'local') return null;
  return (
    <KitButton
      name={audio ? 'mic' : 'micOff'}
      label={t(audio ? 'videoCall:muteOther' : 'videoCall:unmuteOther')}
      style={[
        kitStyles.startOfBar,
        separator(styleProps?.theme),
        styleProps?.remoteBtnStyles?.muteRemoteAudio,
      ]}
      onPress={() => {
        // With audio true for user 7, this calls muteRemoteAudio(7, true), and the same true is
        // dispatched.
        RtcEngine?.muteRemoteAudio(uid, audio);
        dispatch?.({ type: 'UserMuteRemoteAudio', value: [user, audio] });
      }}
    />
  );
}
