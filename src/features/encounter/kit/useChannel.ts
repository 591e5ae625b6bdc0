import { useEffect, useEffectEvent, useRef } from 'react';
import type { CallEngine } from '@/platform/videoCall';
import { mode, role } from './enumerations';
import { fetchToken } from './fetchToken';
import type { RtcProps } from './types';

/** Keeps the engine in the channel that the properties name, for as long as the call is active. */
export function useChannel(
  engine: CallEngine | undefined,
  rtcProps: RtcProps,
  callActive: boolean,
  sends: { audio: boolean; video: boolean },
) {
  const { channel, uid = 0, token, tokenUrl } = rtcProps;
  const leaving = useRef<Promise<void>>(undefined);
  const isLive = rtcProps.mode === mode.LiveBroadcasting;

  const isAudience = rtcProps.role === role.Audience;

  /** Sets the profile first: a role counts only within its profile. */
  function setProfile(current: CallEngine) {
    current.setChannelProfile(isLive ? 'liveBroadcasting' : 'communication');
    if (isLive) current.setClientRole(isAudience ? 'audience' : 'broadcaster');
  }
  const prepare = useEffectEvent((current: CallEngine) => {
    setProfile(current);
    // We tell the engine what the buttons show: a user who was muted is still muted after coming back.
    current.muteLocalVideo(!sends.video);
    current.muteLocalAudio(!sends.audio);
  });

  const changeRole = useEffectEvent(() => isLive && engine && setProfile(engine));
  useEffect(() => void changeRole(), [isAudience]);

  useEffect(() => {
    if (!engine) return;
    if (!callActive) return console.info('In precall - waiting to join');
    let isLeft = false;
    let hasJoined = false;
    async function join(current: CallEngine) {
      console.info(`Attempted join: ${channel}`);
      await leaving.current;
      const pass = tokenUrl ? await fetchToken({ tokenUrl, channel, uid }) : token;
      if (isLeft) return;
      prepare(current);
      current.join(pass, channel, uid);
      hasJoined = true;
    }
    join(engine).catch((failure) => console.warn('Fetch Error', failure));
    return () => {
      isLeft = true;
      if (!hasJoined) return;
      console.info('Leaving channel');
      leaving.current = engine.leave().catch((failure) => console.warn('The channel was not left', failure));
    };
  }, [engine, callActive, channel, uid, token, tokenUrl, isLive]);
}
