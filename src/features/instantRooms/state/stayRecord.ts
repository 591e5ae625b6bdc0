import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import type { InstantRoomChannel, InstantStatus, PatientRoomStay } from '@/records';

/**
 * Cleans up what the server says of the patient's stay in this room. Returns `{}` when it names no stay, or one
 * in another room. Codes and ids can come as text, and an empty member must not wipe out what we know.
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

type Said = Partial<PatientRoomStay> | null | undefined;
const withStatus = (record: Said, codes: InstantStatus[]) =>
  record?.channelName && codes.some((code) => code === record.status)
    ? (record as PatientRoomStay)
    : undefined;

const OPEN: InstantStatus[] = [Status.INSTANT_PENDING, Status.INSTANT_REVIEW, Status.INSTANT_STARTED];
const STANDING = [...OPEN, Status.INSTANT_APPROVED];
const JOINABLE = [...STANDING, Status.INSTANT_CONDUCTED];

/** The stay, as long as it is a place that the patient can give up for another: until the patient joins the call. */
export const openStay = (record: Said) => withStatus(record, OPEN);

/** The stay, as long as no other can be booked in its room: an open one, or one whose patient is in the call. */
export const standingStay = (record: Said) => withStatus(record, STANDING);

/** The stay, as long as there is something to go back to: even after a conducted visit the doctor may call again. */
export const joinableStay = (record: Said) => withStatus(record, JOINABLE);
