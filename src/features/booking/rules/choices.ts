import type { Choices, Day, ModeOfConsultation } from '../state/types';
import { isMessagingOnly } from './steps';

export const NO_CHOICES: Choices = {
  modeOfConsultation: { audio: false, video: false, message: false },
  selectedDay: null,
  slotStart: null,
  selectedType: null,
  problemDetails: '',
};

export const withMode = (choices: Choices, modeOfConsultation: ModeOfConsultation): Choices => ({
  ...choices,
  modeOfConsultation,
  ...(isMessagingOnly(modeOfConsultation) && { selectedDay: null, slotStart: null }),
});

/** Another day forgets the slot; the same day, pressed again, keeps it. */
export const withDay = (choices: Choices, selectedDay: Day): Choices =>
  selectedDay === choices.selectedDay ? choices : { ...choices, selectedDay, slotStart: null };
