/*
 * Wraps the native SDK's single engine in the `CallEngine` interface. SDK events go through one
 * table of handlers, which `on` fills, and commands go straight to the SDK. The shared `inUse`
 * tells which wrapper owns the engine, so that `leave`, `renewToken` and `destroy` do nothing on a
 * wrapper that has been replaced or destroyed.
 */
import type { CallEngine, CallEvents, VideoCalls } from './types';

export { StreamFallbackOptions, VideoRenderMode } from './types';
export type { CallEngine, CallUid, RenderMode, StreamFallbackOption } from './types';

/** How long we wait for the SDK to say that it has left. It never does if it had not quite joined. */
const LEAVING_MS = 2000;

/** The call that the engine serves. The SDK has one engine for the whole app, so an earlier call must not end it. */
let inUse: CallEngine | undefined;

export const videoCalls: VideoCalls = {
  async createEngine(appId) {
    const sdk = await import('react-native-agora');
    // From here to the end nothing is awaited, so two overlapping calls cannot mix: the later one
    // finds the earlier engine in `inUse` and destroys it before it creates its own.
    inUse?.destroy();
    const rtc = sdk.createAgoraRtcEngine();
    // The SDK answers with a negative code on failure. `inUse` is still empty then, so the
    // half-made engine has to be released here.
    if (rtc.initialize({ appId }) < 0) {
      rtc.release();
      throw new Error('The video engine could not start');
    }

    // Looked up when an event arrives, so a handler can be set or replaced at any time, and an
    // event without one is ignored.
    const handlers: { [Name in keyof CallEvents]?: (...args: CallEvents[Name]) => void } = {};
    // Links `onLeaveChannel` and `destroy` to a waiting `leave`. It does nothing until `leave`
    // replaces it.
    let endLeaving = () => {};
    rtc.registerEventHandler({
      onUserJoined: (_connection, uid) => handlers.userJoined?.(uid),
      onUserOffline: (_connection, uid) => handlers.userOffline?.(uid),
      onLeaveChannel() {
        endLeaving();
        handlers.leftChannel?.();
      },
      onConnectionStateChanged(_connection, state, reason) {
        // Every change of state is reported, so reconnecting counts as `false` until the connected
        // state returns.
        handlers.connected?.(state === sdk.ConnectionStateType.ConnectionStateConnected);
        if (state !== sdk.ConnectionStateType.ConnectionStateFailed) return;
        const isElsewhere = reason === sdk.ConnectionChangedReasonType.ConnectionChangedSameUidLogin;
        handlers.refused?.(isElsewhere ? 'joinedElsewhere' : undefined);
      },
      // The message beside the code may quote the token.
      onError: (code) => handlers.error?.(code),
      onActiveSpeaker: (_connection, uid) => handlers.activeSpeaker?.(uid),
      onTokenPrivilegeWillExpire: () => handlers.tokenWillExpire?.(),
    });

    const engine: CallEngine = {
      // The SDK knows the local picture as uid 0, hence the translation of `'local'`.
      VideoSurface: ({ uid, renderMode, isOnTop, style }) => (
        <sdk.RtcSurfaceView
          canvas={{ uid: uid === 'local' ? 0 : uid, renderMode: renderMode as number }}
          zOrderMediaOverlay={isOnTop}
          style={style}
        />
      ),
      on: (name, handler) => void Object.assign(handlers, { [name]: handler }),
      enableVideo() {
        rtc.enableVideo();
        rtc.startPreview();
      },
      enableVolumeIndication: (interval, smoothing, ownVoice) =>
        void rtc.enableAudioVolumeIndication(interval, smoothing, ownVoice),
      setChannelProfile: (profile) =>
        void rtc.setChannelProfile(
          profile === 'communication'
            ? sdk.ChannelProfileType.ChannelProfileCommunication
            : sdk.ChannelProfileType.ChannelProfileLiveBroadcasting,
        ),
      setClientRole: (role) =>
        void rtc.setClientRole(
          role === 'broadcaster'
            ? sdk.ClientRoleType.ClientRoleBroadcaster
            : sdk.ClientRoleType.ClientRoleAudience,
        ),
      muteLocalVideo: (muted) => void rtc.muteLocalVideoStream(muted),
      muteLocalAudio: (muted) => void rtc.muteLocalAudioStream(muted),
      muteRemoteVideo: (uid, muted) => void rtc.muteRemoteVideoStream(uid, muted),
      muteRemoteAudio: (uid, muted) => void rtc.muteRemoteAudioStream(uid, muted),
      switchCamera: () => void rtc.switchCamera(),
      enableDualStream: (enabled) => void rtc.enableDualStreamMode(enabled),
      // This is about what we receive. For what we send the SDK has no option any more: it falls back by itself.
      setFallback: (option) => void rtc.setRemoteSubscribeFallbackOption(option as number),
      renewToken(token) {
        if (inUse === engine) rtc.renewToken(token);
      },
      join(token, channel, uid) {
        const code = rtc.joinChannel(token ?? '', channel, uid, {
          publishCameraTrack: true,
          publishMicrophoneTrack: true,
          autoSubscribeAudio: true,
          autoSubscribeVideo: true,
        });
        // A code of 0 or more means just that joining has begun; the outcome comes through
        // `onConnectionStateChanged`. A negative code is reported here instead, as `error` and
        // then as `refused` without a reason.
        if (code >= 0) return;
        handlers.error?.(code);
        handlers.refused?.();
      },
      async leave() {
        if (inUse !== engine) return;
        // Settles in one of four ways: the SDK confirms, `LEAVING_MS` runs out, `destroy` is
        // called, or the SDK rejects the request with a negative code. Only the last one rejects
        // the promise.
        await new Promise<void>((resolve, reject) => {
          const giveUp = setTimeout(resolve, LEAVING_MS);
          // Set before `leaveChannel`, so that the confirmation cannot arrive before there is
          // something to receive it.
          endLeaving = () => {
            clearTimeout(giveUp);
            resolve();
          };
          const code = rtc.leaveChannel();
          if (code >= 0) return;
          clearTimeout(giveUp);
          reject(new Error(`The engine answered ${code}`));
        });
      },
      destroy() {
        if (inUse !== engine) return;
        // Cleared first, so that a second `destroy` returns at once. A pending `leave` is then
        // resolved by hand instead of waiting for a confirmation from an engine that is about to
        // be released.
        inUse = undefined;
        endLeaving();
        rtc.leaveChannel();
        rtc.release();
      },
    };
    inUse = engine;
    return engine;
  },
};
