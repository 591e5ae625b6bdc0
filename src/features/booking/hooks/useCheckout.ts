import { useEffect } from 'react';
import { showToast } from '@/components/Toast';
import { now } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import type {
  AppointmentPayingMethod,
  BookAppointmentData,
  DoctorId,
  PatientAvailabilitySlot,
  Usd,
} from '@/records';
import { promoRefusal } from '../rules/promoRefusal';
import { hasBegun } from '../rules/slots';
import { useBill } from './useBill';
import { useBooking, type Booking } from './useBooking';

interface Order {
  doctorId: DoctorId;
  fee: Usd | undefined;
  /** Null while something that the booking needs is missing. */
  data: BookAppointmentData | null;
  /** The chosen slot, as long as it is among the free ones. */
  slot: PatientAvailabilitySlot | undefined;
  /** The step that the patient has reached makes no sense without a slot. */
  needsSlot: boolean;
  reloadSlots(): void;
  onSent?(): void;
  onBooked?(): void;
}

/** The end of a wizard that books a slot: its bill, its one booking, and the watch over the slot until then. */
export function useCheckout({ doctorId, fee, data, slot, needsSlot, reloadSlots, onSent, onBooked }: Order) {
  const billing = useBill(fee);
  const { promo, wallet } = billing;
  const booking = useBooking(doctorId, {
    onBooked,
    onNotBooked(refusal) {
      if (promoRefusal(refusal)) promo.reject(refusal);
      else if (refusal) showToast('error', t('Generic:error'));
      reloadSlots();
      wallet.reload();
    },
  });

  // Taken by someone else, or begun by now. While our own booking may be what took it, nothing is said.
  const mayBeOurs = booking.isBusy || booking.status === 'unknown' || booking.status === 'booked';
  const isSlotLost = needsSlot && !slot && !mayBeOurs;
  useEffect(() => {
    if (isSlotLost) showToast('error', t('Calendar:errors:slotNotAvailableMessage'));
  }, [isSlotLost]);

  function bookAppointment(payNow: boolean, appointmentPayingMethod: AppointmentPayingMethod) {
    // The checkout may have been open for a long time. Read again, the slot is found lost.
    if (slot && hasBegun(slot, now())) return reloadSlots();
    if (!data) return;
    onSent?.();
    const promoCode = promo.status === 'accepted' ? promo.code : '';
    booking.send({ data, payNow, appointmentPayingMethod, promoCode });
  }

  return { ...billing, booking, isSlotLost, bookAppointment };
}

/** What the last steps of a wizard show. */
export interface Checkout extends ReturnType<typeof useBill> {
  /** Only `isBusy` where paying leads on, to the room that books. */
  booking: Pick<Booking, 'isBusy'> & Partial<Booking>;
  bookAppointment(payNow: boolean, method: AppointmentPayingMethod): void;
}
