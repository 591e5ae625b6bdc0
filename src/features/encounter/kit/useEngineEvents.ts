/*
 * Subscribes to the engine's events and passes them on: joins, departures and an expiring token go
 * to `dispatch`, a refusal goes to `onFailure`, and the connection is kept as local state. Speaker
 * events have an effect of their own, since they are wanted only when `followsSpeaker` is set.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { CallEngine } from '@/platform/videoCall';
import type { KitAction, RtcCallbacks } from './types';

const REPORT_MS = 1000;
const SMOOTHING = 3;

/** Turns what the engine tells into actions of the kit, and says whether it is in the channel. */
export function useEngineEvents(
  engine: CallEngine | undefined,
  followsSpeaker: boolean,
  dispatch: (action: KitAction) => void,
  onFailure?: RtcCallbacks['EngineFailed'],
) {
  const [isConnected, setConnected] = useState(false);
  // Handlers are registered once per engine, yet through the effect event they call the `dispatch`
  // of the latest render.
  const tell = useEffectEvent(dispatch);
  const fail = useEffectEvent((why?: 'joinedElsewhere') => onFailure?.(why));

  useEffect(() => {
    engine?.on('connected', setConnected);
    engine?.on('userJoined', (uid) => tell({ type: 'UserJoined', value: [uid] }));
    engine?.on('userOffline', (uid) => tell({ type: 'UserOffline', value: [uid] }));
    engine?.on('leftChannel', () => tell({ type: 'LeaveChannel', value: [] }));
    engine?.on('tokenWillExpire', () => tell({ type: 'TokenPrivilegeWillExpire', value: [] }));
    engine?.on('refused', (why) => fail(why));
    engine?.on('error', (code) => console.warn('error', code));
  }, [engine]);

  useEffect(() => {
    if (!followsSpeaker) return;
    engine?.enableVolumeIndication(REPORT_MS, SMOOTHING, false);
    engine?.on('activeSpeaker', (uid) => tell({ type: 'ActiveSpeaker', value: [uid] }));
  }, [engine, followsSpeaker]);

  return isConnected;
}
