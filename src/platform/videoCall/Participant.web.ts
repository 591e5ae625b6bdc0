import type { OwnMedia } from './OwnMedia.web';

export type Signal = { description: RTCSessionDescriptionInit } | { candidate: RTCIceCandidateInit };

interface Wire {
  send(signal: Signal): void;
  onFailure(): void;
}

/** The connection to one other window of the call, and what arrives from there. */
export class Participant {
  readonly muted = { audio: false, video: false };
  sends = { audio: true, video: true };
  private readonly connection = new RTCPeerConnection({ iceServers: [] });
  private readonly loudspeaker = new Audio();

  constructor(
    /** Outlasts the connection, so that the picture comes back into the same surface. */
    private readonly stream: MediaStream,
    private readonly own: OwnMedia,
    private readonly wire: Wire,
  ) {
    this.loudspeaker.srcObject = this.stream;
    this.connection.ontrack = ({ track }) => {
      this.stream.addTrack(track);
      this.applyMutes();
      this.loudspeaker.play().catch((failure: Error) => {
        // Any other failure means that the call has ended meanwhile.
        if (failure.name === 'NotAllowedError')
          console.warn('The browser plays no sound before a first press');
      });
    };
    this.connection.onicecandidate = ({ candidate }) => {
      if (candidate) wire.send({ candidate: candidate.toJSON() });
    };
    this.connection.onconnectionstatechange = () => {
      if (this.connection.connectionState === 'failed') wire.onFailure();
    };
  }

  /** Makes room for both kinds at once, so that a camera which comes late needs no second offer. */
  async offer() {
    this.connection.addTransceiver('audio');
    this.connection.addTransceiver('video');
    await this.sendOwnTracks();
    await this.connection.setLocalDescription();
    this.sendDescription();
  }

  async receive(signal: Signal) {
    if ('candidate' in signal) return this.connection.addIceCandidate(reachable(signal.candidate));
    await this.connection.setRemoteDescription(signal.description);
    if (signal.description.type !== 'offer') return;
    for (const transceiver of this.connection.getTransceivers()) transceiver.direction = 'sendrecv';
    await this.sendOwnTracks();
    await this.connection.setLocalDescription();
    this.sendDescription();
  }

  sendOwnTracks = () =>
    Promise.all(
      this.connection
        .getTransceivers()
        .map(({ sender, receiver }) => sender.replaceTrack(this.own.trackOf(receiver.track.kind) ?? null)),
    );

  applyMutes() {
    for (const track of this.stream.getTracks()) {
      const kind = track.kind as 'audio' | 'video';
      track.enabled = this.sends[kind] && !this.muted[kind];
    }
  }

  /** How loudly the other person speaks, from 0 to 1. */
  get loudness() {
    const sources = this.connection
      .getReceivers()
      .flatMap((receiver) => receiver.getSynchronizationSources());
    return Math.max(0, ...sources.map(({ audioLevel = 0 }) => audioLevel));
  }

  close() {
    this.connection.onconnectionstatechange = null;
    this.connection.close();
    this.loudspeaker.srcObject = null;
    for (const track of this.stream.getTracks()) this.stream.removeTrack(track);
  }

  private sendDescription() {
    const description = this.connection.localDescription;
    if (description) this.wire.send({ description: description.toJSON() });
  }
}

/** Without permission for the camera a browser hides its address behind a name that only some networks resolve. */
const reachable = (candidate: RTCIceCandidateInit) => ({
  ...candidate,
  candidate: candidate.candidate?.replace(/\S+\.local\b/, '127.0.0.1'),
});
