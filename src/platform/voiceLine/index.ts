import type { UA } from 'jssip';
import type { RTCSession } from 'jssip/lib/RTCSession';
import type { MediaStream } from 'react-native-webrtc';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import type { VoiceCallListener, VoiceLine } from './types';

const loadSdks = () => Promise.all([import('jssip'), import('react-native-webrtc')]);

/** Each call has an agent and a microphone of its own, and gives both up as it ends. */
function call(target: string, listener: VoiceCallListener) {
  let agent: UA | undefined;
  let microphone: MediaStream | undefined;
  let session: RTCSession | undefined;
  let isMuted = false;
  let isOver = false;

  function end(tell: () => void) {
    if (isOver) return;
    isOver = true;
    // Ends the session and the registration too.
    agent?.stop();
    // Stopping only its tracks would leave the microphone open.
    microphone?.release();
    tell();
  }
  const fail = (cause: string) => end(() => listener.onFailed(cause));

  function applyMuting() {
    microphone?.getAudioTracks().forEach((track) => (track.enabled = !isMuted));
    // The session must know it too, or it would turn the sound on again after a hold.
    if (isMuted) session?.mute();
    else session?.unmute();
  }

  async function start() {
    const [sip, { mediaDevices, registerGlobals }] = await loadSdks();
    if (isOver) return;
    registerGlobals();
    const { VOICE_LINE_SOCKET_URL, VOICE_LINE_ACCOUNT, VOICE_LINE_PASSWORD } = ServiceConfig;
    const newAgent = new sip.UA({
      sockets: new sip.WebSocketInterface(VOICE_LINE_SOCKET_URL),
      uri: VOICE_LINE_ACCOUNT,
      password: VOICE_LINE_PASSWORD,
    });

    // We open the microphone ourselves: the session would never close one that is allowed only after the call.
    const allowed = await mediaDevices.getUserMedia({ audio: true }).catch(() => undefined);
    if (!allowed) return fail('User Denied Media Access');
    if (isOver) return allowed.release();
    microphone = allowed;
    applyMuting();

    agent = newAgent;
    agent.on('disconnected', () => !session && fail('Connection Error'));
    await new Promise((resolve) => {
      // Some servers want no registration, and take the call all the same.
      newAgent.on('registered', resolve).on('registrationFailed', resolve).start();
    });
    if (isOver) return;
    session = agent.call(target, {
      mediaStream: microphone as never,
      mediaConstraints: { audio: true, video: false },
      eventHandlers: {
        progress: () => listener.onProgress(),
        confirmed: () => listener.onConfirmed(),
        failed: ({ cause }: { cause: string }) => fail(cause),
        ended: ({ cause }: { cause: string }) => end(() => listener.onEnded(cause)),
      },
    });
    applyMuting();
  }

  start().catch(() => {
    // The error's own message can quote the account.
    console.warn('The voice agent did not start. Does the build have its settings?');
    fail('Internal Error');
  });

  return {
    setMuted(muted: boolean) {
      isMuted = muted;
      applyMuting();
    },
    terminate() {
      if (session && !isOver) session.terminate();
      else fail('Canceled');
    },
  };
}

export const voiceLine: VoiceLine = { call };
