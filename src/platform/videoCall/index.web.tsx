/*
 * Implements `CallEngine` in the browser by joining three things: `OwnMedia` for camera and
 * microphone, a `Room` for the connections, and one `MediaStream` per user for the surfaces.
 * `enableVideo` starts the devices and `join` creates the room, in either order, because a track
 * that arrives later is passed on to the room. `leave` drops the room but keeps the devices
 * running, and `destroy` ends both.
 */
import { View } from 'react-native';
import { OwnMedia } from './OwnMedia.web';
import { Room } from './Room.web';
import { VideoRenderMode, type CallEngine, type CallEvents, type CallUid, type VideoCalls } from './types';

export { StreamFallbackOptions, VideoRenderMode } from './types';
export type { CallEngine, CallUid, RenderMode, StreamFallbackOption } from './types';

/** Somebody who is louder than this counts as speaking. */
const SPEAKING = 0.01;

function createEngine(): CallEngine {
  let handlers: { [Name in keyof CallEvents]?: (...args: CallEvents[Name]) => void } = {};
  // Runs when a track has arrived, long after `room` is declared below. Without a room there is
  // nobody to send to, and each connection fetches the current tracks when it is set up.
  const own = new OwnMedia(() => room?.sendOwnTracks());
  const streams = new Map<CallUid, MediaStream>([['local', own.stream]]);
  let room: Room | undefined;
  let listening: number | undefined;

  // Whoever asks first, a surface or the room, creates the stream, and both then share it. It is
  // kept when the room enters again, so a mounted surface needs no change.
  function streamOf(uid: CallUid) {
    const stream = streams.get(uid) ?? new MediaStream();
    streams.set(uid, stream);
    return stream;
  }
  function muteOwn(kind: 'audio' | 'video', muted: boolean) {
    // The track is silenced here, and the others are told as well. Before `join` there is no room
    // to tell, but it sends the state once it has joined.
    own.mute(kind, muted);
    room?.sendMedia();
  }
  function muteOther(uid: number, kind: 'audio' | 'video', muted: boolean) {
    const participant = room?.participants.get(uid);
    if (!participant) return;
    participant.muted[kind] = muted;
    // Works out each track again from both sides' wishes: it plays if the other window sends it
    // and it is not muted here.
    participant.applyMutes();
  }
  function reportLoudest() {
    // Sorts from loud to quiet: with 0.05 and 0.2 the second user is reported, while 0.005 alone
    // stays under the threshold. One's own voice is not among the participants.
    const [loudest] = [...(room?.participants ?? [])].sort(
      ([, one], [, other]) => other.loudness - one.loudness,
    );
    if (loudest && loudest[1].loudness > SPEAKING) handlers.activeSpeaker?.(loudest[0]);
  }
  function leave() {
    room?.leave();
    room = undefined;
  }

  return {
    VideoSurface: ({ uid, renderMode, style }) => (
      <View style={style}>
        <video
          ref={(video) => {
            // The inline `ref` runs again on each render, and setting `srcObject` anew would
            // reload the video, so it is set only when the stream differs.
            if (video && video.srcObject !== streamOf(uid)) video.srcObject = streamOf(uid);
          }}
          autoPlay
          playsInline
          // The sound has a loudspeaker of its own, and goes on when no surface shows.
          muted
          style={{
            width: '100%',
            height: '100%',
            objectFit: renderMode === VideoRenderMode.Hidden ? 'cover' : 'contain',
            transform: uid === 'local' ? 'scaleX(-1)' : undefined,
          }}
        />
      </View>
    ),
    on: (name, handler) => void Object.assign(handlers, { [name]: handler }),
    enableVideo: () => own.open(),
    enableVolumeIndication(interval) {
      // A repeated call replaces the timer instead of adding a second one.
      clearInterval(listening);
      listening = window.setInterval(reportLoudest, interval);
    },
    muteLocalVideo: (muted) => muteOwn('video', muted),
    muteLocalAudio: (muted) => muteOwn('audio', muted),
    muteRemoteVideo: (uid, muted) => muteOther(uid, 'video', muted),
    muteRemoteAudio: (uid, muted) => muteOther(uid, 'audio', muted),
    switchCamera: () => own.switchCamera().catch(() => console.warn('The other camera did not start')),
    // Two windows of one machine need one stream and no fallback, both send, and a token lasts a day: nothing to do.
    setChannelProfile() {},
    setClientRole() {},
    enableDualStream() {},
    setFallback() {},
    renewToken() {},
    join(token = '', channelName, uid) {
      room = new Room(
        { channelName, token, uid },
        {
          own,
          streamOf,
          connected: (isConnected) => handlers.connected?.(isConnected),
          userJoined: (other) => handlers.userJoined?.(other),
          userOffline: (other) => handlers.userOffline?.(other),
          refused(reason) {
            // The raw reason goes to `error`. For `refused`, `replaced` becomes `joinedElsewhere`,
            // and any other reason is left out.
            handlers.error?.(reason);
            handlers.refused?.(reason === 'replaced' ? 'joinedElsewhere' : undefined);
          },
        },
      );
    },
    async leave() {
      leave();
      handlers.leftChannel?.();
    },
    destroy() {
      // Emptied before `leave`, so that the `connected(false)` which leaving causes no longer
      // reaches the caller.
      handlers = {};
      leave();
      own.close();
      clearInterval(listening);
    },
  };
}

/** Calls over the browser's own peer connections, which the windows set up through the local back end. */
export const videoCalls: VideoCalls = { createEngine: async () => createEngine() };
