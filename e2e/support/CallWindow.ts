import assert from 'node:assert/strict';
import type { Phone } from './Phone';

/**
 * A script that runs in the page before the app's own. It keeps every packet of a call on this machine, and notes all
 * that the call opens: `LISTEN` needs the players, and `stillOpen` and `beats` tell what a call has left behind.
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

/** The loudest sound within a second and a half, from 0 to 1. The test microphone beeps once a second. */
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

/** What a call shows and plays on one phone, as a person would notice it. The phone must be opened with `media`. */
export class CallWindow {
  constructor(private readonly phone: Phone) {}

  /**
   * Tells of each picture on the screen, the largest first, whether
   * it moves. A camera that is off sends black, still frames.
   */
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

  /** Waits until this number of pictures shows and all of them move. */
  async sees(count: number) {
    for (let glance = 0; glance < 30; glance++) {
      const pictures = await this.pictures();
      if (pictures.length === count && pictures.every(Boolean)) return;
    }
    assert.fail(`${count} moving pictures were to show: ${JSON.stringify(await this.pictures())}`);
  }

  /** Waits until the other side can be heard, or until it is silent. */
  async hears(isSound = true) {
    for (let moment = 0; moment < 10; moment++)
      if ((await this.phone.page.evaluate<number>(LISTEN)) > 0.05 === isSound) return;
    assert.fail(isSound ? 'Nothing sounds' : 'It still sounds');
  }

  /**
   * Counts the cameras, microphones, drawings, connections and
   * sockets that are still open, and forgets the closed ones.
   */
  stillOpen = () =>
    this.phone.page.evaluate<number>(`(() => {
      calls.tracks = calls.tracks.filter((track) => track.readyState === 'live');
      calls.connections = calls.connections.filter((connection) => connection.connectionState !== 'closed');
      calls.sockets = calls.sockets.filter((socket) => socket.readyState < WebSocket.CLOSING);
      calls.players = new Set([...calls.players].filter((player) => !player.paused));
      return calls.tracks.length + calls.connections.length + calls.sockets.length;
    })()`);

  /** How many repeating timers the page has, those of the call and all others. */
  beats = () => this.phone.page.evaluate<number>('calls.beats.size');
}
