import assert from 'node:assert/strict';
import type { Phone } from './Phone';

/**
 * Runs in a page before its own scripts. Keeps every packet of a call on this machine, and notes what the call
 * opens: the ears below listen to what really plays, and nothing may be left of it afterwards.
 */
export const WATCH_CALLS = `(() => {
  const calls = (globalThis.calls = { tracks: [], connections: [], sockets: [], players: new Set(), beats: new Set() });
  const Socket = WebSocket;
  globalThis.WebSocket = class extends Socket {
    constructor(...given) {
      super(...given);
      if (this.url.endsWith('/dev/call')) calls.sockets.push(this);
    }
  };
  const beat = setInterval;
  globalThis.setInterval = (...given) => {
    const id = beat(...given);
    calls.beats.add(id);
    return id;
  };
  const endBeat = clearInterval;
  globalThis.clearInterval = (id) => (calls.beats.delete(id), endBeat(id));
  const Connection = RTCPeerConnection;
  globalThis.RTCPeerConnection = class extends Connection {
    constructor(...given) {
      super(...given);
      calls.connections.push(this);
    }
    addIceCandidate({ candidate, ...rest }) {
      const parts = candidate.split(' ');
      parts[4] = '127.0.0.1';
      return super.addIceCandidate({ ...rest, candidate: parts.join(' ') });
    }
  };
  const note = (stream) => (calls.tracks.push(...stream.getTracks()), stream);
  const ask = MediaDevices.prototype.getUserMedia;
  MediaDevices.prototype.getUserMedia = function (wish) { return ask.call(this, wish).then(note); };
  const draw = HTMLCanvasElement.prototype.captureStream;
  HTMLCanvasElement.prototype.captureStream = function () { return note(draw.call(this)); };
  const play = HTMLMediaElement.prototype.play;
  HTMLMediaElement.prototype.play = function () { calls.players.add(this); return play.call(this); };
})()`;

/** The loudest that plays within a second and a half, from 0 to 1. The test microphone beeps once a second. */
const LISTEN = `(async () => {
  const context = new AudioContext();
  const ears = [...calls.players].filter((player) => !player.paused && !player.muted && player.srcObject?.getAudioTracks().length).map((player) => {
    const ear = new AnalyserNode(context, { fftSize: 32768 });
    context.createMediaStreamSource(player.srcObject).connect(ear);
    return ear;
  });
  const samples = new Float32Array(32768);
  let peak = 0;
  for (let glance = 0; glance < 5; glance++) {
    await new Promise((resolve) => setTimeout(resolve, 300));
    for (const ear of ears) {
      ear.getFloatTimeDomainData(samples);
      for (const sample of samples) peak = Math.max(peak, Math.abs(sample));
    }
  }
  await context.close();
  return peak;
})()`;

/** What a call shows and plays in one window, as a person would notice it. Open the phone with `media`. */
export class CallWindow {
  constructor(private readonly phone: Phone) {}

  /** The pictures on the screen, the largest first: whether each moves. A camera that is off sends black, still frames. */
  async pictures() {
    return this.phone.page.evaluate<boolean[]>(`(async () => {
      const size = (video) => video.clientWidth * video.clientHeight;
      const videos = [...document.querySelectorAll('video')].filter(size).sort((one, other) => size(other) - size(one));
      const pen = new OffscreenCanvas(32, 32).getContext('2d', { willReadFrequently: true });
      const glance = (video) => {
        pen.clearRect(0, 0, 32, 32);
        pen.drawImage(video, 0, 0, 32, 32);
        return pen.getImageData(0, 0, 32, 32).data.join();
      };
      const before = videos.map(glance);
      await new Promise((resolve) => setTimeout(resolve, 500));
      return videos.map((video, index) => glance(video) !== before[index]);
    })()`);
  }

  /** Waits until so many pictures show and move. */
  async sees(count: number) {
    for (let glance = 0; glance < 30; glance++) {
      const pictures = await this.pictures();
      if (pictures.length === count && pictures.every(Boolean)) return;
    }
    assert.fail(`${count} moving pictures were to show: ${JSON.stringify(await this.pictures())}`);
  }

  /** Waits until the other side sounds, or is silent. */
  async hears(isSound = true) {
    for (let moment = 0; moment < 10; moment++)
      if ((await this.phone.page.evaluate<number>(LISTEN)) > 0.05 === isSound) return;
    assert.fail(isSound ? 'Nothing sounds' : 'It still sounds');
  }

  /** How many cameras, microphones, drawings, connections and sockets are still open. The others it forgets. */
  stillOpen = () =>
    this.phone.page.evaluate<number>(`(() => {
      calls.tracks = calls.tracks.filter((track) => track.readyState === 'live');
      calls.connections = calls.connections.filter((connection) => connection.connectionState !== 'closed');
      calls.sockets = calls.sockets.filter((socket) => socket.readyState < WebSocket.CLOSING);
      calls.players = new Set([...calls.players].filter((player) => !player.paused));
      return calls.tracks.length + calls.connections.length + calls.sockets.length;
    })()`);

  /** How many timers of the page repeat, the call's own or not. */
  beats = () => this.phone.page.evaluate<number>('calls.beats.size');
}
