/*
 * Sets up the engine and the channel of a call and shares them, with the list of users, through
 * contexts. Events from the engine and actions from the children both pass through `dispatch`,
 * which serves the engine, the caller's callbacks and the reducer in turn.
 */
import { useContext, useEffect, useEffectEvent, useReducer, type ReactNode } from 'react';
import { StreamFallbackOptions } from '@/platform/videoCall';
import { ConnectedContext, MaxUidProvider, MinUidProvider, PropsContext, RtcProvider } from './contexts';
import { layout } from './enumerations';
import { fetchToken } from './fetchToken';
import { initialUsers, reduceUsers } from './reduceUsers';
import type { KitAction } from './types';
import { useChannel } from './useChannel';
import { useEngine } from './useEngine';
import { useEngineEvents } from './useEngineEvents';

interface RtcEngineProviderProps {
  /** While it is false, this side stays out of the channel. */
  callActive?: boolean;
  children: ReactNode;
}

/** Holds the call: its engine, its channel, and who takes part. Shows nothing until the engine is ready. */
export function RtcEngineProvider({ callActive = true, children }: RtcEngineProviderProps) {
  const { rtcProps, callbacks } = useContext(PropsContext);
  // `initialUsers` reads `rtcProps` at the first render only; later props do not rebuild the list.
  const [users, reduce] = useReducer(reduceUsers, rtcProps, initialUsers);
  const everybody = [...users.max, ...users.min];
  const engine = useEngine(rtcProps.appId, callbacks?.EngineFailed);

  // Actions not named here need nothing from the engine. A token is renewed only if there is a
  // `tokenUrl`, and a failed fetch leaves the old token in use with a warning.
  function callEngine(action: KitAction) {
    if (action.type === 'LocalMuteAudio') engine?.muteLocalAudio(action.value[0]);
    if (action.type === 'LocalMuteVideo') engine?.muteLocalVideo(action.value[0]);
    if (action.type === 'SwitchCamera') engine?.switchCamera();
    if (action.type === 'TokenPrivilegeWillExpire' && rtcProps.tokenUrl)
      fetchToken(rtcProps)
        .then((token) => engine?.renewToken(token))
        .catch((failure) => console.warn('Fetch Error', failure));
  }
  // The callback named like the action gets its values as separate arguments, and runs before the
  // reducer is told of the change.
  function dispatch(action: KitAction) {
    callEngine(action);
    (callbacks?.[action.type] as ((...value: unknown[]) => void) | undefined)?.(...action.value);
    reduce(action);
  }

  // The grid layout never follows the speaker, even with `activeSpeaker` set.
  const followsSpeaker = !!rtcProps.activeSpeaker && rtcProps.layout !== layout.grid;
  const isConnected = useEngineEvents(engine, followsSpeaker, dispatch, callbacks?.EngineFailed);
  const local = everybody.find(({ uid }) => uid === 'local');
  // If the list has no local user, sound and picture both count as off.
  useChannel(engine, rtcProps, callActive, { audio: !!local?.audio, video: !!local?.video });

  const { dualStreamMode = StreamFallbackOptions.Disabled } = rtcProps;
  useEffect(() => {
    engine?.enableDualStream(dualStreamMode !== StreamFallbackOptions.Disabled);
    if (dualStreamMode) engine?.setFallback(dualStreamMode);
  }, [engine, dualStreamMode]);

  // As an effect event, this reads the latest users without making the effect below run at each
  // change of their mute state.
  const muteAgain = useEffectEvent(() => {
    for (const { uid, audio, video } of everybody) {
      if (uid !== 'local' && !audio) engine?.muteRemoteAudio(uid, true);
      if (uid !== 'local' && !video) engine?.muteRemoteVideo(uid, true);
    }
  });
  // Joined into one string, the ids compare by value: `local,12` becomes `local` when user 12
  // leaves and changes again at the return, while a mute leaves it as it is.
  const present = everybody.map(({ uid }) => uid).join();
  // The engine forgets whom it has muted once they leave, so we mute them again at their return.
  useEffect(() => muteAgain(), [present]);

  return (
    <RtcProvider value={{ RtcEngine: engine, dispatch }}>
      <MaxUidProvider value={users.max}>
        <MinUidProvider value={users.min}>
          <ConnectedContext value={isConnected}>{engine && children}</ConnectedContext>
        </MinUidProvider>
      </MaxUidProvider>
    </RtcProvider>
  );
}
