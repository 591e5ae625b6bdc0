import { useState } from 'react';
import { logEvent } from '@/platform/analytics';
import type { DoctorDTO, ServerDateTime } from '@/records';
import { bookingData, feeOf } from '../rules/bookingData';
import { NO_TERMS, withDay, withMode } from '../rules/choices';
import { slotsOn } from '../rules/slots';
import { canGoOn, isMessagingOnly, needsSlot, stepAfter, stepBefore, type Step } from '../rules/steps';
import { bookingDraftKey } from '../state/bookingDraftKey';
import type { Day, ModeOfConsultation } from '../state/types';
import { useCheckout } from './useCheckout';
import { useComplaint } from './useComplaint';
import { useMonthSlots } from './useMonthSlots';

interface Ways {
  leave(): void;
  /** Shows the newest record of the same doctor. */
  showDoctor(doctor: DoctorDTO): void;
}

/**
 * The wizard for an online visit: the current step and the patient's choices. Slot, fee, bill and paying
 * method follow from them.
 */
export function useOnlineWizard(doctor: DoctorDTO, { leave, showDoctor }: Ways) {
  const [reached, setReached] = useState<Step>('mode');
  const [terms, setTerms] = useState(NO_TERMS);
  const { complaint, ...describing } = useComplaint(bookingDraftKey(doctor.id));
  const choices = { ...terms, ...complaint };
  const { asked, ...month } = useMonthSlots(doctor.id, choices.selectedDay);

  const mode = choices.modeOfConsultation;
  const daySlots = slotsOn(choices.selectedDay, month.slots ?? []);
  const slot = daySlots.find(({ startDateTime }) => startDateTime === choices.slotStart);
  const fee = feeOf(doctor, choices, slot);

  const checkout = useCheckout({
    doctorId: doctor.id,
    step: reached,
    fee,
    feeSources: isMessagingOnly(mode) ? { doctor } : { onlineSlots: asked.data },
    showDoctor(latest) {
      showDoctor(latest);
      // The doctor no longer has a fee for messages. The first step says that messages alone cannot be booked.
      if (feeOf(latest, choices, slot) === undefined) setReached('mode');
    },
    data: bookingData(doctor, choices, slot),
    slot,
    needsSlot: needsSlot(reached, mode),
    reloadSlots: month.reload,
    onSent() {
      logEvent('screen_view', { screen_name: 'Appointment Details' });
      logEvent('book_appointment', { type: 'Appointment Details' });
    },
    onBooked: () => logEvent('appointment', { type: 'online' }),
  });
  const currentStep = checkout.isSlotLost ? 'time' : reached;

  const state = {
    doctor,
    currentStep,
    choices,
    month,
    daySlots,
    slot,
    fee,
    canGoOn: canGoOn(currentStep, choices, {
      dayHasSlots: daySlots.length > 0,
      hasSlot: !!slot,
      hasFee: fee !== undefined,
    }),
    checkout,
  };

  const actions = {
    onNextPress: () => setReached(stepAfter(currentStep, mode)),
    onBackPress() {
      const before = stepBefore(currentStep, mode);
      if (before) setReached(before);
      else leave();
    },
    openCalendar: () => setReached('calendar'),
    setModeOfConsultation: (chosen: ModeOfConsultation) => setTerms((held) => withMode(held, chosen)),
    onDaySelect: (day: Day) => setTerms((held) => withDay(held, day)),
    onQuickDateSelect: (selectedDay: Day, slotStart: ServerDateTime) =>
      setTerms((held) => ({ ...held, selectedDay, slotStart })),
    onSlotSelect(slotStart: ServerDateTime) {
      setTerms((held) => ({ ...held, slotStart }));
      // If a slot is lost at the checkout, a new one would lead straight back there, before its time and fee were
      // seen.
      setReached('time');
    },
    ...describing,
  };

  return { state, actions };
}

export type OnlineWizard = ReturnType<typeof useOnlineWizard>;
