import { STEPS, type StepLook } from './steps';

/** "call" replaces "patient" at a clinic that takes bookings by telephone only. */
export type ClinicStep =
  'quickDate' | 'calendar' | 'time' | 'call' | 'patient' | 'details' | 'summary' | 'checkout';

interface ClinicStepRow extends StepLook {
  /** Null: going back leaves the wizard. */
  previous: ClinicStep | null;
  next: ClinicStep;
  needsSlot: boolean;
}

export const CLINIC_STEPS: Record<ClinicStep, ClinicStepRow> = {
  quickDate: { ...STEPS.quickDate, progress: 3, previous: null, next: 'time', needsSlot: false },
  calendar: { ...STEPS.calendar, progress: 3, previous: 'quickDate', next: 'time', needsSlot: false },
  time: { ...STEPS.time, progress: 4, previous: 'quickDate', next: 'patient', needsSlot: false },
  call: { ...STEPS.mode, progress: 5, previous: 'time', next: 'call', needsSlot: true },
  patient: { ...STEPS.mode, progress: 5, previous: 'time', next: 'details', needsSlot: true },
  details: { ...STEPS.details, previous: 'patient', next: 'summary', needsSlot: true },
  summary: { ...STEPS.summary, previous: 'details', next: 'checkout', needsSlot: true },
  checkout: { ...STEPS.checkout, previous: 'summary', next: 'checkout', needsSlot: true },
};
