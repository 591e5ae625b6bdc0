import { useEffect, useState } from 'react';
import { showToast } from '@/components/Toast';
import { coverOf } from '@/features/wallet/shared/balances';
import { useBalances } from '@/features/wallet/shared/useBalances';
import { t } from '@/foundation/i18n';
import { logEvent } from '@/platform/analytics';
import type { AppointmentPayingMethod, AppointmentType, DoctorDTO, ServerDateTime } from '@/records';
import { bookingData, feeOf } from '../rules/bookingData';
import { NO_CHOICES, withDay, withMode } from '../rules/choices';
import { billFor, payingMethod } from '../rules/payment';
import { promoRefusal } from '../rules/promoRefusal';
import { hasBegun, slotsOn } from '../rules/slots';
import { canGoOn, needsSlot, stepAfter, stepBefore, type Step } from '../rules/steps';
import type { Day, ModeOfConsultation } from '../types';
import { useBooking } from './useBooking';
import { useMonthSlots } from './useMonthSlots';
import { usePromoCode } from './usePromoCode';
import { useRates } from './useRates';

/** Holds the step and the patient's choices. Slot, fee, bill and paying method follow from them. */
export function useOnlineWizard(doctor: DoctorDTO, leave: () => void) {
  const [reached, setReached] = useState<Step>('mode');
  const [choices, setChoices] = useState(NO_CHOICES);
  const rates = useRates();
  const month = useMonthSlots(doctor.id, choices.selectedDay);
  const wallet = useBalances();
  const promo = usePromoCode();
  const booking = useBooking(doctor.id, {
    onBooked: () => logEvent('appointment', { type: 'online' }),
    onNotBooked(refusal) {
      if (promoRefusal(refusal)) promo.reject(refusal);
      else if (refusal) showToast('error', t('Generic:error'));
      month.reload();
      wallet.reload();
    },
  });

  const mode = choices.modeOfConsultation;
  const daySlots = slotsOn(choices.selectedDay, month.slots ?? []);
  const slot = daySlots.find(({ startDateTime }) => startDateTime === choices.slotStart);
  const fee = feeOf(doctor, choices, slot);
  // What is free is free at any rate.
  const isPriced = fee === 0 || (fee !== undefined && rates.known);
  const bill = isPriced ? billFor(fee, rates.countryRate, promo.credit) : null;
  const method = bill && wallet.balances && payingMethod(bill, wallet.balances);

  // Taken by someone else, or begun by now. While our own booking may be what took it, nothing is said.
  const mayBeOurs = booking.isBusy || booking.status === 'unknown' || booking.status === 'booked';
  const isSlotLost = needsSlot(reached, mode) && !slot && !mayBeOurs;
  const currentStep = isSlotLost ? 'time' : reached;
  useEffect(() => {
    if (isSlotLost) showToast('error', t('Calendar:errors:slotNotAvailableMessage'));
  }, [isSlotLost]);

  function bookAppointment(payNow: boolean, appointmentPayingMethod: AppointmentPayingMethod) {
    // The checkout may have been open for a long time. Read again, the slot is found lost.
    if (slot && hasBegun(slot)) return month.reload();
    const data = bookingData(doctor, choices, slot);
    if (!data) return;
    logEvent('screen_view', { screen_name: 'Appointment Details' });
    logEvent('book_appointment', { type: 'Appointment Details' });
    const promoCode = promo.status === 'accepted' ? promo.code : '';
    booking.send({ data, payNow, appointmentPayingMethod, promoCode });
  }

  const state = {
    doctor,
    currentStep,
    choices,
    month,
    daySlots,
    slot,
    fee,
    bill,
    method,
    isBalInsufficient: !!bill && !!wallet.balances && !coverOf(bill.price, wallet.balances).real,
    isCombinedInsufficient: !!bill && !!wallet.balances && method === null,
    canGoOn: canGoOn(currentStep, choices, {
      dayHasSlots: daySlots.length > 0,
      hasSlot: !!slot,
      hasFee: fee !== undefined,
    }),
    rates,
    wallet,
    promo,
    booking,
  };

  const actions = {
    onNextPress: () => setReached(stepAfter(currentStep, mode)),
    onBackPress() {
      const before = stepBefore(currentStep, mode);
      if (before) setReached(before);
      else leave();
    },
    openCalendar: () => setReached('calendar'),
    setModeOfConsultation: (chosen: ModeOfConsultation) => setChoices((held) => withMode(held, chosen)),
    onDaySelect: (day: Day) => setChoices((held) => withDay(held, day)),
    onQuickDateSelect: (selectedDay: Day, slotStart: ServerDateTime) =>
      setChoices((held) => ({ ...held, selectedDay, slotStart })),
    onSlotSelect(slotStart: ServerDateTime) {
      setChoices((held) => ({ ...held, slotStart }));
      // After a lost slot the patient goes on from here, and sees the new time and fee before paying.
      setReached('time');
    },
    setSelectedType: (selectedType: AppointmentType) => setChoices((held) => ({ ...held, selectedType })),
    setProblemDetails: (problemDetails: string) => setChoices((held) => ({ ...held, problemDetails })),
    bookAppointment,
  };

  return { state, actions };
}

export type OnlineWizard = ReturnType<typeof useOnlineWizard>;
