import type { AppointmentStatus } from '@/records';
import type { Appointment } from './State';
import { DAY } from './time';

export const Status = {
  PENDING: 0,
  APPROVED: 1,
  REJECTED: 2,
  CANCELLED: 3,
  REFERRED: 4,
  CONDUCTED: 5,
  NOT_CONDUCTED: 6,
  INSTANT_STARTED: 104,
  INSTANT_APPROVED: 105,
  INSTANT_CONDUCTED: 106,
} as const;

export const Payment = { PENDING: 0, PAID: 1, REFUNDED: 2, FINALIZED: 3, EXTENSION_PAID: 8 } as const;

const CHAT_TIME = 3 * DAY;
const WITH_CHAT: AppointmentStatus[] = [
  Status.APPROVED,
  Status.CONDUCTED,
  Status.INSTANT_STARTED,
  Status.INSTANT_APPROVED,
  Status.INSTANT_CONDUCTED,
];

/** Pending or approved: it may still take place. */
export const isStanding = ({ status }: Appointment) =>
  status === Status.PENDING || status === Status.APPROVED;

export const isChatOpen = ({ status, start }: Appointment) =>
  WITH_CHAT.includes(status) && start <= Date.now() && Date.now() < start + CHAT_TIME;
