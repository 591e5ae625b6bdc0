/**
 * Numbers the statuses of an appointment, as single constants and gathered in one object. The
 * first seven run from 0 to 6 and the INSTANT ones from 101 to 108, so the ranges never overlap.
 * PENDING is 0, so a missing status must be told by null and not by falsiness.
 */
export const PENDING = 0;
export const APPROVED = 1;
export const REJECTED = 2;
export const CANCELLED = 3;
export const REFERRED = 4;
export const CONDUCTED = 5;
export const NOT_CONDUCTED = 6;
export const INSTANT_PENDING = 101;
export const INSTANT_REVIEW = 102;
export const INSTANT_DECLINED = 103;
export const INSTANT_STARTED = 104;
export const INSTANT_APPROVED = 105;
export const INSTANT_CONDUCTED = 106;
export const INSTANT_NOT_CONDUCTED = 107;
export const INSTANT_CANCELLED = 108;

/** Their labels and colours are in `shared/statusLabels`. */
export const AppointmentStatus = {
  PENDING,
  APPROVED,
  REJECTED,
  CANCELLED,
  REFERRED,
  CONDUCTED,
  NOT_CONDUCTED,
  INSTANT_PENDING,
  INSTANT_REVIEW,
  INSTANT_DECLINED,
  INSTANT_STARTED,
  INSTANT_APPROVED,
  INSTANT_CONDUCTED,
  INSTANT_NOT_CONDUCTED,
  INSTANT_CANCELLED,
} as const;

/**
 * Reason1 is 0 here too, and so is falsy although it is a real choice.
 */
export const notConductedReasonValues = { Reason1: 0, Reason2: 1, Reason3: 2 } as const;
export const changeCallStatusValues = { Reason1: 0, Reason2: 1, Reason3: 2 } as const;
