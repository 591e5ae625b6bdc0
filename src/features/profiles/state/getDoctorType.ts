const DOCTOR_TYPES = ['Virtual', 'Clinic', 'Hybrid'] as const;

/** A key to compare with, never a text to show. */
export const getDoctorType = (code?: number | null): (typeof DOCTOR_TYPES)[number] | undefined =>
  code == null ? undefined : DOCTOR_TYPES[code];
