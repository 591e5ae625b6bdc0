/**
 * The numbers are stored in records and sent in requests, so they must stay as they are.
 */
export const DoctorClinicStatus = {
  ACCEPTED: 1,
  PENDING_DOCTOR: 2,
  PENDING_CLINIC: 3,
  DECLINE_DOCTOR: 12,
  DECLINE_CLINIC: 13,
} as const;
