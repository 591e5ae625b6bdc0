import type { AppointmentId, AppointmentStatus, PatientId } from '@/records';
import { found, Refusal } from '../refusals';
import type { Appointment, Doctor, Person, State } from './State';
import { DAY } from './time';

export const Status = {
  PENDING: 0,
  APPROVED: 1,
  REJECTED: 2,
  CANCELLED: 3,
  REFERRED: 4,
  CONDUCTED: 5,
  NOT_CONDUCTED: 6,
  INSTANT_PENDING: 101,
  INSTANT_IN_REVIEW: 102,
  INSTANT_DECLINED: 103,
  INSTANT_STARTED: 104,
  INSTANT_APPROVED: 105,
  INSTANT_CONDUCTED: 106,
  INSTANT_NOT_CONDUCTED: 107,
  INSTANT_CANCELLED: 108,
} as const;

export const Payment = {
  PENDING: 0,
  PAID: 1,
  REFUNDED: 2,
  FINALIZED: 3,
  NOT_PAID: 4,
  EXTENSION_PAID: 8,
  EXTENSION_REFUNDED: 9,
} as const;

/** A fee may be paid later only until this long before the start. An appointment still unpaid then is cancelled. */
export const NOTICE_FOR_PAYING_LATER = 2 * DAY;
export const CHAT_TIME = 3 * DAY;
/** Accepted by the doctor, or conducted: these appointments have a chat, and the doctor may write notes about them. */
const ACCEPTED: AppointmentStatus[] = [
  Status.APPROVED,
  Status.CONDUCTED,
  Status.INSTANT_STARTED,
  Status.INSTANT_APPROVED,
  Status.INSTANT_CONDUCTED,
];

export const appointmentsOf = (state: State, person: Person) =>
  state.appointments.filter(({ patient, doctor }) => patient === person || doctor === person);

export const ownAppointment = (state: State, person: Person, id: AppointmentId) =>
  found(appointmentsOf(state, person).find((appointment) => appointment.id === id));

/** A doctor may only see patients who have, or had, an appointment with him. */
export const ownPatient = (state: State, doctor: Doctor, id: PatientId) =>
  found(appointmentsOf(state, doctor).find(({ patient }) => patient.id === id)).patient;

export const isInstant = ({ status }: Appointment) => status > 100;

export const isUnpaid = ({ paymentStatus }: Appointment) =>
  paymentStatus === Payment.PENDING || paymentStatus === Payment.NOT_PAID;

/** Whether a visit may still take place and its fee is neither paid from the wallet nor collected by hand. */
export const owesFee = (appointment: Appointment) =>
  isPendingOrApproved(appointment) && isUnpaid(appointment) && !appointment.commissionCollected;

/** Whether the appointment may still take place. */
export const isPendingOrApproved = ({ status }: Appointment) =>
  status === Status.PENDING || status === Status.APPROVED;

const runsSince = (time = Infinity) => time <= Date.now() && Date.now() < time + CHAT_TIME;

export const isAccepted = ({ status }: Appointment) => ACCEPTED.includes(status);
export const hasChat = isAccepted;

export const isChatOpen = (appointment: Appointment) =>
  (hasChat(appointment) && runsSince(appointment.start)) || runsSince(appointment.chatExtendedAt);

export function requireStatus(isAllowed: boolean) {
  if (isAllowed) return;
  throw new Refusal('wrong_status', {
    en: 'This cannot be done to the appointment as it stands.',
    ar: 'لا يمكن تنفيذ هذا الإجراء على الموعد بحالته الحالية.',
  });
}
