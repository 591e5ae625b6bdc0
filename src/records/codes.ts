export type Role = 'ROLE_PATIENT' | 'ROLE_DOCTOR';
export type Gender = 'M' | 'F';
export type LangKey = 'en' | 'ar';
export type BloodGroup =
  | 'O-positive'
  | 'O-negative'
  | 'A-positive'
  | 'A-negative'
  | 'B-positive'
  | 'B-negative'
  | 'AB-positive'
  | 'AB-negative';
/** 1 Android, 2 everything else, the browser included. */
export type PlatformCode = 1 | 2;

/** 0 online, 1 clinic, 2 both. */
export type DoctorType = 0 | 1 | 2;

/** 0 pending, 1 approved, 2 rejected, 3 cancelled, 4 referred, 5 conducted, 6 not conducted. */
export type BookedStatus = 0 | 1 | 2 | 3 | 4 | 5 | 6;
/** 101 pending, 102 in review, 103 declined, 104 started, 105 approved, 106 conducted, 107 not conducted, 108 cancelled. */
export type InstantStatus = 101 | 102 | 103 | 104 | 105 | 106 | 107 | 108;
/** A status above 100 is that of an instant appointment. */
export type AppointmentStatus = BookedStatus | InstantStatus;

/** 1 new complaint, 2 follow-up, 3 already diagnosed. */
export type AppointmentType = 1 | 2 | 3;
/** 0 the patient did not join, 1 the doctor did not join, 2 technical issue. */
export type NotConductedReason = 0 | 1 | 2;
/** 0 did not call, 1 called without an answer, 2 called and treated. */
export type DoctorCallStatus = 0 | 1 | 2;

/**
 * 0 pending, 1 paid, 2 refunded, 3 finalized, 4 not paid, 5 refunded to the doctor and 6 to the patient by an admin,
 * 7 partially refunded, 8 paid for a chat extension, 9 refunded after a chat extension.
 */
export type AppointmentPaymentStatus = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
/** 0 real credit, 1 promotional credit, 2 both, 3 pay later. */
export type AppointmentPayingMethod = 0 | 1 | 2 | 3;

/**
 * 6 to 9 as in `AppointmentPaymentStatus`; 100 refund; 130 Miza, 131 iCash, 132 Sadad, 134 payment booth, 135
 * local card, 136 card top-up; 140 promotional money, 141 its change, 142 promotion code; 200 appointment, 201
 * clinic booking commission, 202 and 203 deduction, 204 chat extension; for doctors 400 patient no-show, 410
 * appointment fee, 420 refund, 430 penalty share, 440 chat-extension fee, 500 withdrawal, 510 deduction. Money
 * comes in with 100 to 199 and 400 to 499, and for patients with 6, 7 and 9. With all others it goes out.
 */
export type TransactionType =
  | 6
  | 7
  | 8
  | 9
  | 100
  | 130
  | 131
  | 132
  | 134
  | 135
  | 136
  | 140
  | 141
  | 142
  | 200
  | 201
  | 202
  | 203
  | 204
  | 400
  | 410
  | 420
  | 430
  | 440
  | 500
  | 510;
/** 0 Miza, 1 the app's own credit, 2 iCash, 3 Sadad, 4 Tadawul, 5 other, 6 card. */
export type PaymentMethod = 0 | 1 | 2 | 3 | 4 | 5 | 6;
/** 0 failed, 1 success. */
export type PaymentStatus = 0 | 1;

/** 1 accepted, 2 waits for the doctor, 3 waits for the clinic, 12 declined by the doctor, 13 declined by the clinic. */
export type DoctorClinicStatus = 1 | 2 | 3 | 12 | 13;
/** 1: booked in the app; 0: booked by telephone. */
export type ClinicSubscription = 0 | 1;
/** 0 once, 1 daily, 2 weekly. */
export type Recurrence = 0 | 1 | 2;
