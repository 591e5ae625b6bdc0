/** Chats between patients and doctors. For the browser, this back end stands in for the chat service. */
import type { AccountId, ChatChannelMetadata, ChatUser, EncounterChatMessage } from '@/records';
import { found } from '../refusals';
import { appointmentsOf } from './appointments';
import { push } from './notifications';
import { newId, type Doctor, type Patient, type Person, type State } from './State';

export const SUPPORT_AGENT_ID = 20;

export interface Message {
  id: number;
  sender: Person;
  createdAt: number;
  text: string;
  /** `id` is the file's id in `files` of the state. */
  file: { id: string; name: string; contentType: string } | null;
  key?: string;
}

export interface Channel {
  url: string;
  name: string;
  patient: Patient;
  doctor: Doctor;
  metadata: Partial<ChatChannelMetadata>;
  createdAt: number;
  /** The oldest first. */
  messages: Message[];
  readUntil: Record<AccountId, number>;
  /** The ids of the files for which an upload address was handed out. */
  announced: Set<string>;
}

export type ChannelEvent =
  | { event: 'message'; message: Message }
  | { event: 'read'; userId: string; until: number }
  | { event: 'typing'; userId: string; typing: boolean }
  | { event: 'channel' };

export interface Chats {
  channels: Channel[];
  /** The names and pictures with which people have connected to the chat. */
  profiles: Map<AccountId, Omit<ChatUser, 'userId'>>;
  listeners: Set<(to: Person, channel: Channel, event: ChannelEvent) => void>;
  /** The messages that are written in a video call, by the id of its appointment. */
  ofEncounters: Map<number, EncounterChatMessage[]>;
}

export const supportAgent = (state: State) => found(state.doctors.find(({ id }) => id === SUPPORT_AGENT_ID));

export const channelsOf = (state: State, person: Person) =>
  state.chats.channels.filter(({ patient, doctor }) => patient === person || doctor === person);

export const otherMember = ({ patient, doctor }: Channel, person: Person) =>
  person === patient ? doctor : patient;

export const sharedAppointments = (state: State, { patient, doctor }: Pick<Channel, 'patient' | 'doctor'>) =>
  appointmentsOf(state, patient).filter((appointment) => appointment.doctor === doctor);

export const unreadCount = ({ messages, readUntil }: Channel, reader: Person) =>
  messages.filter(
    ({ sender, createdAt }) => sender !== reader && createdAt > (readUntil[reader.account.id] ?? 0),
  ).length;

export function announce(
  state: State,
  channel: Channel,
  event: ChannelEvent,
  to: Person[] = [channel.patient, channel.doctor],
) {
  for (const listener of state.chats.listeners) for (const person of to) listener(person, channel, event);
}

export function addMessage(state: State, channel: Channel, written: Omit<Message, 'id' | 'createdAt'>) {
  // No two messages get the same time, or whoever has read the first would count as having read both.
  const createdAt = Math.max(Date.now(), (channel.messages.at(-1)?.createdAt ?? 0) + 1);
  const message: Message = { ...written, id: newId(state), createdAt };
  channel.messages.push(message);
  announce(state, channel, { event: 'message', message });
  const reader = otherMember(channel, message.sender);
  push(state, reader.account.id, {
    message: message.file?.name ?? message.text,
    sendbird: JSON.stringify({
      channel: { channel_url: channel.url, name: channel.name },
      unread_message_count: unreadCount(channel, reader),
    }),
  });
  return message;
}
