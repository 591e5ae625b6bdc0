import type { TranslationKey } from '@/foundation/i18n';
import type { Choices, Complaint, ModeOfConsultation } from '../state/types';

export type Step = 'mode' | 'quickDate' | 'calendar' | 'time' | 'details' | 'summary' | 'checkout';

export interface StepLook {
  title: TranslationKey;
  /** The place in the progress bar. The two pages before a wizard, specialities and doctors, are 1 and 2. */
  progress: number;
}

export const STEPS: Record<Step, StepLook> = {
  mode: { title: 'SelectModeScreen:selectMode', progress: 3 },
  quickDate: { title: 'DoctorsListing:selectDate', progress: 4 },
  calendar: { title: 'DoctorsListing:selectDate', progress: 4 },
  time: { title: 'doctorProfile:selectTime', progress: 5 },
  details: { title: 'AppointmentWizardDetails:problemDescription', progress: 6 },
  summary: { title: 'Menu:appointmentSummary', progress: 7 },
  checkout: { title: 'Menu:checkout', progress: 8 },
};

/** A consultation by messages alone has no day and no slot. */
export const isMessagingOnly = ({ message, video }: ModeOfConsultation) => message && !video;

export function stepAfter(step: Step, mode: ModeOfConsultation): Step {
  const after: Record<Step, Step> = {
    mode: isMessagingOnly(mode) ? 'details' : 'quickDate',
    quickDate: 'time',
    calendar: 'time',
    time: 'details',
    details: 'summary',
    summary: 'checkout',
    checkout: 'checkout',
  };
  return after[step];
}

/** Null: going back leaves the wizard. */
export function stepBefore(step: Step, mode: ModeOfConsultation): Step | null {
  const before: Record<Step, Step | null> = {
    mode: null,
    quickDate: 'mode',
    calendar: 'quickDate',
    time: 'calendar',
    details: isMessagingOnly(mode) ? 'mode' : 'time',
    summary: 'details',
    checkout: 'summary',
  };
  return before[step];
}

export const needsSlot = (step: Step, mode: ModeOfConsultation) =>
  !isMessagingOnly(mode) && ['details', 'summary', 'checkout'].includes(step);

/** The steps on which the patient sees the price, and must be told when it changes. */
export const showsPrice = (step: string) => step === 'summary' || step === 'checkout';

export const isDescribed = ({ selectedType, problemDetails }: Complaint) =>
  selectedType !== null && problemDetails.trim() !== '';

interface Offered {
  dayHasSlots: boolean;
  hasSlot: boolean;
  hasFee: boolean;
}

export function canGoOn(step: Step, choices: Choices, { dayHasSlots, hasSlot, hasFee }: Offered): boolean {
  const mode = choices.modeOfConsultation;
  switch (step) {
    case 'mode':
      return isMessagingOnly(mode) ? hasFee : Object.values(mode).includes(true);
    case 'quickDate':
    case 'calendar':
      return dayHasSlots;
    case 'time':
      return hasSlot;
    case 'details':
    case 'summary':
      return isDescribed(choices);
    case 'checkout':
      return false;
  }
}
