import { STEPS, type StepLook } from './steps';

export type InstantStep = 'mode' | 'details' | 'summary' | 'checkout';

interface InstantStepRow extends StepLook {
  /** Null: going back leaves the wizard. */
  previous: InstantStep | null;
  next: InstantStep;
}

export const INSTANT_STEPS: Record<InstantStep, InstantStepRow> = {
  mode: { ...STEPS.mode, previous: null, next: 'details' },
  details: { ...STEPS.details, progress: 4, previous: 'mode', next: 'summary' },
  summary: { ...STEPS.summary, progress: 5, previous: 'details', next: 'checkout' },
  checkout: { ...STEPS.checkout, previous: 'summary', next: 'checkout' },
};
