import type { AppointmentDTO } from './appointments';
import type { DoctorId } from './scalars';

export interface ChannelInfo {
  agoraAppId: string;
  tokenInformation: { channelName: string; token: string; appointmentDTO: CallAppointment };
}
/** Only here an appointment has a `doctorId`: everywhere else `doctor.id` says whose it is. */
export type CallAppointment = AppointmentDTO & { doctorId?: DoctorId | null };
/** The id of the encounter's chat. It is the one that `EncounterSession` calls `chatId`. */
export interface EncounterJoin {
  chatid: number;
}
export interface HtiNumber {
  id: number;
  sipServer: string;
}

/** Frames of the call socket; `signal` is a WebRTC description or candidate, passed on unread. */
export type CallClientFrame =
  | { join: { channelName: string; token: string; uid: number } }
  | { to: number; signal: unknown }
  | { media: { audio: boolean; video: boolean } };
export type CallServerFrame =
  | { joined: { uid: number; others: number[] } }
  | { userJoined: number }
  | { userLeft: number }
  | { from: number; signal: unknown }
  | { from: number; media: { audio: boolean; video: boolean } }
  | { error: string };
