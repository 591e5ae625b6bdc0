/*
 * Turns the back end's frames into `Participant` objects and passes what happens on to the
 * callbacks in `Surroundings`. Constructing a room enters the call: the socket opens, `join` goes
 * out, and `handle` acts on each frame that comes back. A window already in the call makes the
 * offer to a newcomer, and signals then travel through the socket to the participant they concern.
 * `fallOut` ends an attempt, and `enterAgain` starts the next one after a pause.
 */
import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { CallClientFrame, CallServerFrame } from '@/records';
import type { OwnMedia } from './OwnMedia.web';
import { Participant, type Signal } from './Participant.web';

const RETURN_MS = 500;

interface Access {
  channelName: string;
  token: string;
  uid: number;
}

interface Surroundings {
  own: OwnMedia;
  streamOf(uid: number): MediaStream;
  connected(isConnected: boolean): void;
  userJoined(uid: number): void;
  userOffline(uid: number): void;
  refused(reason: string): void;
}

/**
 * One call between browser windows, which connect to each other by messages over the local back end's socket. If the
 * socket or a connection between two windows fails, this window enters the call again.
 */
export class Room {
  readonly participants = new Map<number, Participant>();
  private socket!: WebSocket;
  private returning: number | undefined;

  constructor(
    private readonly access: Access,
    private readonly around: Surroundings,
  ) {
    this.enter();
  }

  sendMedia() {
    this.send({ media: this.around.own.sends });
  }

  sendOwnTracks() {
    for (const [uid, participant] of this.participants) this.watch(uid, participant.sendOwnTracks());
  }

  /**
   * The handlers go before `close`, or the closing socket would call `enterAgain` and bring this
   * window back. Unlike `fallOut`, this reports no `userOffline`.
   */
  leave() {
    clearTimeout(this.returning);
    this.socket.onclose = this.socket.onmessage = null;
    this.socket.close();
    for (const participant of this.participants.values()) participant.close();
    this.participants.clear();
    this.around.connected(false);
  }

  private enter() {
    this.socket = new WebSocket(`${BuildConfig.BASE_URL.replace(/^http/, 'ws')}/dev/call`);
    this.socket.onopen = () => this.send({ join: this.access });
    this.socket.onmessage = ({ data }) => this.handle(JSON.parse(data) as CallServerFrame);
    this.socket.onclose = this.enterAgain;
  }

  /**
   * A bound field, because it is handed over as a bare callback. Since `fallOut` clears a waiting
   * timer, failures close together lead to one return: a second one after 100 ms moves it from 500
   * to 600 ms.
   */
  private readonly enterAgain = () => {
    this.fallOut();
    this.returning = window.setTimeout(() => this.enter(), RETURN_MS);
  };

  private fallOut() {
    for (const uid of this.participants.keys()) this.remove(uid);
    this.leave();
  }

  private send(frame: CallClientFrame) {
    // A frame is dropped while the socket is not open. For mutes this does no harm, as `joined`
    // sends their current state.
    if (this.socket.readyState === WebSocket.OPEN) this.socket.send(JSON.stringify(frame));
  }

  private handle(frame: CallServerFrame) {
    if ('error' in frame) {
      // No timer is set here, so a refusal is final.
      this.fallOut();
      this.around.refused(frame.error);
    } else if ('joined' in frame) {
      this.sendMedia();
      // These participants wait for an offer. If this side offered too, the two offers would
      // collide.
      for (const uid of frame.joined.others) this.meet(uid);
      this.around.connected(true);
    } else if ('userJoined' in frame) {
      // `meet` runs before `watch`, which therefore finds the new participant in the map.
      this.watch(frame.userJoined, this.meet(frame.userJoined).offer());
    } else if ('userLeft' in frame) {
      this.remove(frame.userLeft);
    } else {
      const participant = this.participants.get(frame.from);
      if (!participant) return;
      if ('signal' in frame) this.watch(frame.from, participant.receive(frame.signal as Signal));
      else {
        participant.sends = frame.media;
        participant.applyMutes();
      }
    }
  }

  private meet(uid: number) {
    const participant = new Participant(this.around.streamOf(uid), this.around.own, {
      send: (signal) => this.send({ to: uid, signal }),
      onFailure: this.enterAgain,
    });
    this.participants.set(uid, participant);
    this.around.userJoined(uid);
    return participant;
  }

  /** Enters the call again if this step fails. If one of the two windows has left meanwhile, that is no failure. */
  private watch(uid: number, step: Promise<unknown>) {
    // Compares the object, not the uid: if user 7 left and came back, a late failure of the old
    // connection must not disturb the new one.
    const participant = this.participants.get(uid);
    step.catch(() => participant === this.participants.get(uid) && this.enterAgain());
  }

  private remove(uid: number) {
    this.participants.get(uid)?.close();
    if (this.participants.delete(uid)) this.around.userOffline(uid);
  }
}
