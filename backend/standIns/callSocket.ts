/*
 * Relays JSON frames between the participants of a call, each of whom has a socket of their own.
 * The first frame has to join a channel; later ones either publish the sender's media state or
 * carry a signal to one other participant. `room` and `me` belong to the connection, but the room
 * map is shared through `state.calls.rooms`, and participants reach each other by the `send` and
 * `turnAway` stored in it.
 */
import type { WebSocket } from 'ws';
import type { AccountId, CallServerFrame } from '@/records';
import * as input from '../http/input';
import { accountInCall, type Participant } from '../model/calls';
import type { State } from '../model/State';
import { Refusal } from '../refusals';

/** Connects the participants of a call. The signals by which their browsers find each other are passed on unread. */
export function callSocket(state: State, socket: WebSocket) {
  const send = (frame: CallServerFrame) => socket.send(JSON.stringify(frame));
  const turnAway = (reason: string) => {
    // Leaving comes first, while `me` still tells whom to remove. The later `close` event calls
    // `leave` again, which then finds no `me` and does nothing.
    leave();
    send({ error: reason });
    socket.close();
  };
  let room = new Map<AccountId, Participant>();
  let me: Participant | undefined;

  const others = () => [...room.values()].filter((participant) => participant !== me);
  const tellOthers = (frame: CallServerFrame) => others().forEach((other) => other.send(frame));

  function join(given: Record<string, unknown>) {
    const channelName = input.text(given.channelName);
    const accountId = accountInCall(state, channelName, input.text(given.token));
    if (!accountId) return turnAway('forbidden');
    room = state.calls.rooms.get(channelName) ?? room;
    state.calls.rooms.set(channelName, room);
    // The account's older connection leaves the room here, before the `uid` check, so a
    // participant who reconnects with the same `uid` is not refused as `taken` because of himself.
    room.get(accountId)?.turnAway('replaced');
    // Without a `uid` the account's id is taken, so that others recognise a participant who comes back.
    const uid = input.wholeNumber(given.uid) || accountId;
    if (others().some((other) => other.uid === uid)) return turnAway('taken');
    me = { uid, send, turnAway };
    room.set(accountId, me);
    tellOthers({ userJoined: uid });
    send({ joined: { uid, others: others().map((other) => other.uid) } });
    // Media frames sent before this join were missed, so the last known state of the others is
    // repeated, after `joined` has named them.
    for (const other of others()) if (other.media) send({ from: other.uid, media: other.media });
  }

  function leave() {
    if (!me) return;
    const { uid } = me;
    for (const [accountId, participant] of room) if (participant === me) room.delete(accountId);
    me = undefined;
    tellOthers({ userLeft: uid });
  }

  function handle(frame: Record<string, unknown>) {
    if (!me) return join(input.record(frame.join));
    if ('media' in frame) {
      const media = input.record(frame.media);
      me.media = { audio: input.flag(media.audio), video: input.flag(media.video) };
      return tellOthers({ from: me.uid, media: me.media });
    }
    const to = input.wholeNumber(frame.to);
    // A signal for a `uid` that is not in the room, or for the sender himself, is dropped without
    // an answer.
    others()
      .find((other) => other.uid === to)
      ?.send({ from: me.uid, signal: frame.signal });
  }

  socket.on('message', (data) => {
    try {
      handle(input.record(JSON.parse(String(data))));
    } catch (error) {
      if (!(error instanceof Refusal || error instanceof SyntaxError)) console.error(error);
      turnAway('invalid');
    }
  });
  socket.once('close', leave);
}
