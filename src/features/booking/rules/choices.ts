import type { Day, ModeOfConsultation, OnlineTerms } from '../state/types';
import { isMessagingOnly } from './steps';

export const NO_TERMS: OnlineTerms = {
  modeOfConsultation: { audio: false, video: false, message: false },
  selectedDay: null,
  slotStart: null,
};

export const withMode = <Terms extends OnlineTerms>(
  terms: Terms,
  modeOfConsultation: ModeOfConsultation,
): Terms => ({
  ...terms,
  modeOfConsultation,
  ...(isMessagingOnly(modeOfConsultation) && { selectedDay: null, slotStart: null }),
});

/** Choosing another day forgets the slot. The same day, pressed again, keeps it. */
export const withDay = <Terms extends OnlineTerms>(terms: Terms, selectedDay: Day): Terms =>
  selectedDay === terms.selectedDay ? terms : { ...terms, selectedDay, slotStart: null };
