/**
 * These rules say what an appointment allows, by role, place, status and time. A card in a list and the
 * details page differ on purpose. If a record lacks a time, every comparison with that time is false.
 */
import {
  FINALIZED,
  PATIENT_NOT_PAID,
  PATIENT_PAID,
  PATIENT_PENDING,
} from '@/features/wallet/state/paymentCodes';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import type { AppointmentDTO, AppointmentId, AppointmentPaymentStatus, AppointmentStatus } from '@/records';
import {
  APPROVED,
  CANCELLED,
  CONDUCTED,
  INSTANT_APPROVED,
  INSTANT_CONDUCTED,
  INSTANT_DECLINED,
  INSTANT_NOT_CONDUCTED,
  INSTANT_STARTED,
  NOT_CONDUCTED,
  PENDING,
  REJECTED,
} from '../state/AppointmentStatus';

type Rule = (appointment: AppointmentDTO) => boolean;
export type TimedRule = (appointment: AppointmentDTO, now: number) => boolean;
export type AppointmentKind = 'clinic' | 'instant' | 'online';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const until = (time: string | null | undefined, now: number) => +convertToLocalJSDate(time ?? '') - now;
const hasStatus = ({ status }: AppointmentDTO, ...codes: AppointmentStatus[]) =>
  codes.some((code) => code === status);
/** A fee that was collected outside the wallet counts as paid, whatever the wallet knows of it. */
export const shownPaymentStatus = (it: AppointmentDTO) =>
  it.commissionCollected ? PATIENT_PAID : it.paymentStatus;
const hasPayment = (it: AppointmentDTO, ...codes: AppointmentPaymentStatus[]) =>
  codes.some((code) => code === shownPaymentStatus(it));

const isApproved: Rule = (it) => hasStatus(it, APPROVED, INSTANT_APPROVED);
/** An instant appointment is "started" while its doctor waits in the call. */
const hasCall: Rule = (it) => isApproved(it) || hasStatus(it, INSTANT_STARTED);
const isApprovedOrConducted: Rule = (it) => isApproved(it) || hasStatus(it, CONDUCTED, INSTANT_CONDUCTED);
/** The server accepts a doctor's notes as soon as an instant visit has started, even before the patient comes. */
const takesWords: Rule = (it) => isApprovedOrConducted(it) || hasStatus(it, INSTANT_STARTED);
const isPaidOrPending: Rule = (it) => hasPayment(it, PATIENT_PAID, PATIENT_PENDING);
const isInBookedWindow: TimedRule = (it, now) =>
  until(it.startTime, now) <= 10 * MINUTE && until(it.endTime, now) > 0;
const isInInstantWindow: TimedRule = (it, now) => until(it.startTime, now) >= -HOUR;

// Both roles

export const kindOf = ({ clinic, status }: AppointmentDTO): AppointmentKind =>
  clinic ? 'clinic' : (status ?? 0) > 100 ? 'instant' : 'online';

export const isAhead: TimedRule = (it, now) => until(it.startTime, now) > 0;
/** The home page shows a visit by call or in a clinic from ten minutes before its start until its end. */
export const isReady: TimedRule = (it, now) =>
  hasStatus(it, APPROVED) && !it.chatOnly && isInBookedWindow(it, now);
/** Until an hour after its end, the user can go back into a call that this phone has joined and not hung up. */
export const canReturnToCall = (it: AppointmentDTO, now: number, joined?: AppointmentId) =>
  `${joined}` === `${it.appointmentId}` && hasCall(it) && until(it.endTime, now) > -HOUR;
export const hasBegun: TimedRule = (it, now) => until(it.startTime, now) < 0;
export const isHistoryAppointment: TimedRule = (it, now) => until(it.endTime, now) < -HOUR;
/** If the appointment has no registered patient, `patientMeta` says who comes. */
export const hasRegisteredPatient: Rule = (it) => it.patient?.id != null;
export const isForSomeoneElse: Rule = (it) => hasRegisteredPatient(it) && !!it.patientMeta?.firstName;
export const hasCancelReason: Rule = (it) => hasStatus(it, REJECTED, CANCELLED, INSTANT_DECLINED);
/** Only a visit that is approved, started or conducted has a chat that can go on. */
export const canKeepChatting: Rule = takesWords;
/** Considers the wallet alone: the fee may have been collected outside it. */
export const isPayLater: Rule = ({ paymentStatus }) =>
  paymentStatus === PATIENT_PENDING || paymentStatus === PATIENT_NOT_PAID;

// The patient

/** Both the card in a list and the details page use this rule. */
export const canPatientJoin: TimedRule = (it, now) =>
  !it.clinic &&
  hasCall(it) &&
  isPaidOrPending(it) &&
  (kindOf(it) === 'instant' ? isInInstantWindow(it, now) : isInBookedWindow(it, now));

export const canPay: Rule = (it) =>
  isPayLater(it) && !it.commissionCollected && (it.fee ?? 0) > 0 && hasStatus(it, PENDING, APPROVED);

/** The deadline, two days before the start, is still ahead. */
export const hasPaymentDeadline: TimedRule = (it, now) => canPay(it) && until(it.startTime, now) > 2 * DAY;

export const canPatientCancel: TimedRule = (it, now) =>
  !it.clinic &&
  !canPatientJoin(it, now) &&
  hasStatus(it, PENDING, APPROVED) &&
  (until(it.startTime, now) > MINUTE || !!it.chatOnly);

export const canEditProblem: TimedRule = isAhead;

export const canReviewOrDispute: TimedRule = (it, now) =>
  hasBegun(it, now) && (isApprovedOrConducted(it) || hasStatus(it, NOT_CONDUCTED, INSTANT_NOT_CONDUCTED));

export const hasVisitReport: Rule = isApprovedOrConducted;
export const showsNotesToPatient: Rule = (it) => hasStatus(it, PENDING, APPROVED, CONDUCTED);

// The doctor

export function canDoctorJoinFromCard(it: AppointmentDTO, now: number): boolean {
  if (it.clinic || !isPaidOrPending(it)) return false;
  return kindOf(it) === 'online'
    ? hasStatus(it, APPROVED) && isInBookedWindow(it, now)
    : hasStatus(it, INSTANT_APPROVED, INSTANT_STARTED) &&
        until(it.startTime, now) <= 0 &&
        until(it.endTime, now) > -HOUR;
}

/** For the details page. Unlike on the card, a registered patient's booked visit must be paid first. */
export function canDoctorJoin(it: AppointmentDTO, now: number): boolean {
  if (it.clinic || !hasCall(it)) return false;
  return kindOf(it) === 'online' && hasRegisteredPatient(it)
    ? isInBookedWindow(it, now) && hasPayment(it, PATIENT_PAID)
    : isInInstantWindow(it, now) && isPaidOrPending(it);
}

/** Whether the doctor can approve, refer or decline. */
export const canDoctorAnswer: TimedRule = (it, now) =>
  hasStatus(it, PENDING) && !(hasRegisteredPatient(it) && until(it.startTime, now) <= 0);

export const canDoctorCancel: TimedRule = (it, now) =>
  hasStatus(it, APPROVED) && isAhead(it, now) && !canDoctorJoin(it, now);

/** Whether the doctor can mark the visit as conducted or not conducted. */
export const canJudge: TimedRule = (it, now) =>
  isApproved(it) && hasPayment(it, PATIENT_PAID, FINALIZED) && !!it.videoMode && hasBegun(it, now);

export const canRecordCall: TimedRule = (it, now) =>
  !it.doctorCallStatus &&
  isApprovedOrConducted(it) &&
  hasRegisteredPatient(it) &&
  !it.clinic &&
  !!it.videoMode &&
  hasBegun(it, now);

/** Holds for prescriptions and lab requisitions. */
export const canPrescribe: Rule = takesWords;
export const hasVisitHistory: TimedRule = (it, now) =>
  (isApprovedOrConducted(it) || hasStatus(it, PENDING)) && until(it.startTime, now) <= 0;
export const canEditNotes: TimedRule = (it, now) => takesWords(it) && hasBegun(it, now);
