import type { Device } from '../native/Device';

/** Plays the video engine: the other side of a call, and what the app has told the engine. */
export function playAgora(device: Device) {
  const call = {
    isRunning: false,
    /** The channel that the phone is in. */
    channel: undefined as string | undefined,
    muted: { audio: false, video: false },
  };
  const tell = (event: string, data: object) =>
    device.emit('AgoraRtcNg:onEvent', {
      event: `RtcEngineEventHandler_${event}`,
      data: JSON.stringify({ connection: {}, ...data }),
    });

  /** Tells the app about the phone's own connection. The engine says 3 for "connected" and 4 for "reconnecting". */
  const connect = (isConnected: boolean) =>
    tell('onConnectionStateChanged', { state: isConnected ? 3 : 4, reason: 0 });

  function run(method: string, params: Record<string, unknown>) {
    if (method === 'joinChannel') {
      call.channel = String(params.channelId);
      connect(true);
    }
    if (method === 'muteLocalAudioStream') call.muted.audio = !!params.mute;
    if (method === 'muteLocalVideoStream') call.muted.video = !!params.mute;
    if (method === 'leaveChannel') {
      call.channel = undefined;
      tell('onLeaveChannel', { stats: {} });
    }
  }

  return {
    call,
    connect,
    arrive: (uid: number) => tell('onUserJoined', { remoteUid: uid, elapsed: 0 }),
    go: (uid: number) => tell('onUserOffline', { remoteUid: uid, reason: 0 }),
    /** Tells whom each picture on the screen shows: 0 is the phone's own user. */
    pictures: () =>
      device.screen
        .shown()
        .filter(({ name }) => name === 'AgoraRtcSurfaceView')
        .map(({ props }) => {
          const { params } = props.callApi as { params: string };
          return (JSON.parse(params) as { canvas: { uid: number } }).canvas.uid;
        }),
    answers: {
      AgoraRtcNg: {
        newIrisApiEngine: () => (call.isRunning = true),
        destroyIrisApiEngine() {
          call.isRunning = false;
          return true;
        },
        callApi({ funcName, params }: { funcName: string; params: string }) {
          // As in "RtcEngine_joinChannel_cdbb747".
          run(funcName.split('_')[1] ?? '', JSON.parse(params) as Record<string, unknown>);
          return '{"result":0}';
        },
      },
    },
  };
}
