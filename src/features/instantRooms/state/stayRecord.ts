import type { InstantRoomChannel, PatientRoomStay } from '@/records';

/**
 * What the server says of the patient's stay in this room; nothing when it speaks of none or of another room.
 * Codes and ids can come as text, and an empty member must not wipe out what is known.
 */
export function stayRecord(
  channelName: InstantRoomChannel,
  said: Partial<PatientRoomStay> | null,
): Partial<PatientRoomStay> {
  if (!said?.status || (said.channelName ?? channelName) !== channelName) return {};
  const told = Object.entries(said).filter(([, value]) => value != null);
  const { status, appointmentId } = said;
  return {
    ...Object.fromEntries(told),
    channelName,
    status: Number(status) as PatientRoomStay['status'],
    ...(appointmentId && { appointmentId: Number(appointmentId) }),
  };
}

/** From 105 on the patient has been in the call, which is gone back to by its appointment. */
const isOpen = ({ status }: Partial<PatientRoomStay>) => status === 101 || status === 102 || status === 104;

/** The stay, as long as the patient has a place by it. */
export const openStay = (record: Partial<PatientRoomStay> | null | undefined) =>
  record?.channelName && isOpen(record) ? (record as PatientRoomStay) : undefined;
