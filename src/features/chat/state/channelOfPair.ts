/** How the channel of a patient and a doctor is named and described. Other versions of the app read both. */
import { fullName } from '@/foundation/format/fullName';
import type { AppointmentId, ChatChannel, ChatChannelMetadata } from '@/records';

export interface ChatParty {
  id: number;
  firstName?: string | null;
  lastName?: string | null;
  user: { id: number };
}
export interface ChatPair {
  patient: ChatParty;
  doctor: ChatParty;
}

const SUPPORT_NAMES = ['Medical Support', 'طبيب مساعد', 'طبي الدعم'];

/** What `channelCreation` needs to make the channel of this patient and doctor. */
export const channelOfPair = ({ patient, doctor }: ChatPair) => ({
  inviteUserIdList: [String(patient.user.id), String(doctor.user.id)],
  isDistinct: true,
  name: `${fullName(patient)} - ${fullName(doctor)}`,
});

export const metadataOfPair = (
  { patient, doctor }: ChatPair,
  appointmentId?: AppointmentId,
): ChatChannelMetadata => ({
  patientUserId: String(patient.user.id),
  doctorUserId: String(doctor.user.id),
  patientId: String(patient.id),
  doctorId: String(doctor.id),
  ...(appointmentId !== undefined && { appointmentId: String(appointmentId) }),
});

/**
 * Whether a channel is named like medical support's. That will do to choose a route, but not to open a chat, since a
 * patient can take any name: for that, ask `isSupportChannel`.
 */
export const hasSupportName = (channelName?: string | null) =>
  SUPPORT_NAMES.some((name) => channelName?.includes(name));

/** A support channel has a doctor and no appointment in its metadata. Without metadata, its name decides. */
export const isSupportChannel = ({ name, metadata }: ChatChannel) =>
  !metadata.appointmentId && (!!metadata.doctorId || hasSupportName(name));

export const appointmentIdOf = ({ metadata }: ChatChannel): AppointmentId | undefined =>
  Number(metadata.appointmentId) || undefined;

export const otherMemberOf = ({ members }: ChatChannel, ownUserId?: string) =>
  members.find(({ userId }) => userId !== ownUserId);
