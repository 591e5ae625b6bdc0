/*
 * Builds the table of request handlers for one caller on one connection. Handlers find the channel
 * with `own`, or with `open` if they add something to the chat, then change it, announce the
 * change and return a view of the result. Sending a file takes two requests: `uploadAddress` notes
 * a new file id in the channel's `announced`, and `send` accepts only such an id, once the file's
 * bytes have arrived.
 */
import { randomUUID } from 'node:crypto';
import type { ChatChannelMetadata, ChatRequests } from '@/records';
import * as input from '../http/input';
import { isChatOpen } from '../model/appointments';
import {
  addMessage,
  announce,
  channelsOf,
  otherMember,
  sharedAppointments,
  supportAgent,
  type Channel,
} from '../model/chats';
import { everybody } from '../model/people';
import type { Person, State } from '../model/State';
import { found, invalid, notFound, Refusal } from '../refusals';
import { announceFile } from '../resources/files';
import type { chatViews } from '../views/chatViews';

const PAGE_SIZE = 30;
const GREETING = { en: 'Hello! How can we help you today?', ar: 'مرحبًا! كيف يمكننا مساعدتك اليوم؟' };

export type Given = Record<string, unknown>;
/**
 * The mapped type demands a handler for each request name, so a name added to `ChatRequests` does
 * not compile until it is answered here. `hello` is left out because it is what establishes the
 * caller.
 */
type Answers = {
  [Name in Exclude<keyof ChatRequests, 'hello'>]: (given: Given) => ChatRequests[Name]['out'];
};

interface Connection {
  state: State;
  caller: Person;
  views: ReturnType<typeof chatViews>;
  /**
   * Supplied by the connection, because its timers must outlast the single request for which this
   * table is built.
   */
  setTyping(channel: Channel, typing: boolean): void;
}

/**
 * A channel without messages counts from its creation, so a new chat is sorted above those that
 * have been quiet for longer.
 */
const lastActivity = ({ messages, createdAt }: Channel) => messages.at(-1)?.createdAt ?? createdAt;

/** The requests that the chat service answers after `hello`. Each refuses before it changes anything. */
export function chatRequests({ state, caller, views, setTyping }: Connection): Answers {
  // Only the caller's channels are searched, so somebody else's channel is refused exactly like an
  // address that does not exist.
  const own = ({ url }: Given) => found(channelsOf(state, caller).find((channel) => channel.url === url));

  function open(given: Given) {
    const channel = own(given);
    // The support chat never closes. Any other chat is open as long as at least one of the pair's
    // appointments allows it.
    if (channel.doctor === supportAgent(state) || sharedAppointments(state, channel).some(isChatOpen))
      return channel;
    throw new Refusal('chat_closed', { en: 'This chat is closed.', ar: 'هذه المحادثة مغلقة.' });
  }

  function pairIn(given: Given) {
    // The caller is always added, so account 101 may name `['200']` or `['101', '200']` and gets
    // the same pair. A third id, or two people of the same role, is refused below.
    const userIds = new Set(input.list(given.userIds, input.text)).add(String(caller.account.id));
    const members = everybody(state).filter(({ account }) => userIds.has(String(account.id)));
    const patient = members.find((member) => member.role === 'ROLE_PATIENT');
    const doctor = members.find((member) => member.role === 'ROLE_DOCTOR');
    if (userIds.size !== 2 || !patient || !doctor) throw notFound();
    const pair = { patient, doctor };
    if (doctor !== supportAgent(state) && sharedAppointments(state, pair).length === 0) throw notFound();
    return pair;
  }

  function uploaded(channel: Channel, given: unknown) {
    const { url, name } = input.record(given);
    const id = input.text(url).split('/').at(-1) ?? '';
    // The id is the last part of the address, and it must have been announced in this very
    // channel. An address from elsewhere or a file from another chat is refused, and so is an
    // upload that has not arrived.
    const file = channel.announced.has(id) ? state.files.get(id) : undefined;
    if (!file?.bytes) throw invalid();
    return { id, name: input.text(name), contentType: file.contentType };
  }

  return {
    channels(given) {
      // Nicknames are lowercased below as well, so `AMAL` finds Amal.
      const search = input.optional(given.nicknameContains, input.text)?.toLowerCase() ?? '';
      return channelsOf(state, caller)
        .filter((channel) => views.user(otherMember(channel, caller)).nickname.toLowerCase().includes(search))
        .sort((one, other) => lastActivity(other) - lastActivity(one))
        .map((channel) => views.channel(channel, caller));
    },

    channel: (given) => views.channel(own(given), caller),

    createChannel(given) {
      const { patient, doctor } = pairIn(given);
      const name = input.text(given.name);
      // A repeated request returns the channel that the pair already has, under its old name, and
      // so the support agent does not greet twice.
      const known = channelsOf(state, patient).find((channel) => channel.doctor === doctor);
      if (known) return views.channel(known, caller);
      const channel: Channel = {
        url: `channel-${randomUUID()}`,
        name,
        patient,
        doctor,
        metadata: {},
        createdAt: Date.now(),
        messages: [],
        readUntil: {},
        announced: new Set(),
      };
      // The channel is stored and announced before the greeting is added, so the greeting belongs
      // to a channel that already exists for both members.
      state.chats.channels.push(channel);
      announce(state, channel, { event: 'channel' });
      if (doctor === supportAgent(state))
        addMessage(state, channel, { sender: doctor, text: GREETING[patient.account.langKey], file: null });
      return views.channel(channel, caller);
    },

    setMetadata(given) {
      const channel = own(given);
      const { patient, doctor } = channel;
      // Lists the ids that each key may hold in this channel. They are compared as text, and
      // `appointmentId` may be any appointment that the two share.
      const allowed: Record<keyof ChatChannelMetadata, number[]> = {
        patientUserId: [patient.account.id],
        doctorUserId: [doctor.account.id],
        patientId: [patient.id],
        doctorId: [doctor.id],
        appointmentId: sharedAppointments(state, channel).map(({ id }) => id),
      };
      // All entries are checked before `Object.assign` changes anything, so one wrong key or value
      // refuses the whole request. Keys that are not given keep their values.
      const entries = Object.entries(input.record(given.metadata)).map(([key, value]) => {
        const ids = allowed[input.oneOf(Object.keys(allowed))(key) as keyof ChatChannelMetadata];
        return [key, input.oneOf(ids.map(String))(value)];
      });
      Object.assign(channel.metadata, Object.fromEntries(entries));
      announce(state, channel, { event: 'channel' });
      return views.channel(channel, caller);
    },

    messages(given) {
      const channel = own(given);
      // `before` is exclusive and is the oldest id the app already has. Of 46 messages the first
      // request returns the newest 30, newest first, and the next one the remaining 16.
      const before = input.optional(given.before, input.wholeNumber) ?? Infinity;
      return channel.messages
        .filter(({ id }) => id < before)
        .slice(-PAGE_SIZE)
        .reverse()
        .map((message) => views.message(channel, message));
    },

    send(given) {
      const key = input.optional(given.key, input.name) ?? undefined;
      // A message sent again with its key returns the one already stored. This comes before
      // `open`, so a repeat is still answered if the chat has closed in the meantime.
      const known = key && own(given).messages.find((sent) => sent.key === key && sent.sender === caller);
      if (known) return views.message(own(given), known);
      const channel = open(given);
      const text = input.text(given.text);
      const file = input.optional(given.file, (value) => uploaded(channel, value));
      // A file may come without text, but text of nothing but spaces counts as none.
      if (!file && !text.trim()) throw invalid();
      return views.message(channel, addMessage(state, channel, { sender: caller, text, file, key }));
    },

    uploadAddress(given) {
      const channel = open(given);
      // Takes a bare type such as `image/png`; parameters, as in `text/plain; charset=utf-8`, do
      // not match. The check comes first, so a refused request announces no file.
      if (!/^[\w.+-]+\/[\w.+-]+$/.test(input.text(given.contentType))) throw invalid();
      const id = announceFile(state, input.text(given.contentType));
      channel.announced.add(id);
      return { url: views.fileAddress(id) };
    },

    markRead(given) {
      const channel = own(given);
      // The mark is the time of the newest message and not the current time, or 0 in an empty
      // chat. Only the other member is told of it.
      const until = channel.messages.at(-1)?.createdAt ?? 0;
      channel.readUntil[caller.account.id] = until;
      const userId = String(caller.account.id);
      announce(state, channel, { event: 'read', userId, until }, [otherMember(channel, caller)]);
      return views.channel(channel, caller);
    },

    typing(given) {
      setTyping(own(given), input.flag(given.typing));
      return null;
    },
  };
}
