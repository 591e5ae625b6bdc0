import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { now } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import type { BookAppointmentData, DoctorDTO, DoctorId, PatientAvailabilitySlot, Usd } from '@/records';
import { promoRefusal } from '../rules/promoRefusal';
import { hasBegun } from '../rules/slots';
import type { FeeSources } from '../state/lastLook';
import { useBill } from './useBill';
import { useBooking, type Booking } from './useBooking';
import { useLastLook } from './useLastLook';

interface Order {
  doctorId: DoctorId;
  /** The step that the patient has reached. */
  step: string;
  fee: Usd | undefined;
  /** Where the server keeps the fee, so that it can be read again before it is paid. */
  feeSources: FeeSources;
  showDoctor(doctor: DoctorDTO): void;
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

/**
 * Ends the online and the clinic wizard: works out the bill, sends the booking, and tells the patient if the slot
 * is lost before that.
 */
export function useCheckout(order: Order) {
  const { doctorId, data, slot, needsSlot, reloadSlots } = order;
  const billing = useBill(order.fee);
  const { promo, wallet, method } = billing;
  const navigation = useNavigation();
  const booking = useBooking(doctorId, {
    onBooked: order.onBooked,
    onNotBooked(refusal) {
      if (promoRefusal(refusal)) promo.reject(refusal);
      else if (refusal && navigation.isFocused()) showToast('error', t('Generic:error'));
      reloadSlots();
      wallet.reload();
    },
    onSettled: () => lastLook.look(),
  });
  const lastLook = useLastLook({
    billing,
    step: order.step,
    from: order.feeSources,
    onSeen: ({ doctor }) => doctor && order.showDoctor(doctor),
    pay() {
      // The checkout may have been open for so long that the slot has begun. We read the slots again, which tells
      // the patient.
      if (slot && hasBegun(slot, now())) return reloadSlots();
      if (!data || method === null) return;
      order.onSent?.();
      booking.send({
        data,
        payNow: true,
        appointmentPayingMethod: method,
        promoCode: promo.status === 'accepted' ? promo.code : '',
      });
    },
  });
  const isBusy = booking.isBusy || lastLook.busy;

  // Somebody else has taken the slot, or it has begun. We say nothing while our own booking may be what took it.
  const mayBeOurs = booking.isBusy || booking.status === 'unknown' || booking.status === 'booked';
  const isSlotLost = needsSlot && !slot && !mayBeOurs;
  useEffect(() => {
    if (isSlotLost) showToast('error', t('Calendar:errors:slotNotAvailableMessage'));
  }, [isSlotLost]);

  function bookAppointment() {
    lastLook.agree();
    booking.settleEarlier();
  }

  return { ...billing, booking: { ...booking, isBusy }, isSlotLost, bookAppointment };
}

/** The data and actions of a wizard's last steps. */
export interface Checkout extends ReturnType<typeof useBill> {
  /** The instant wizard gives only `isBusy`: it books nothing itself, the waiting room does. */
  booking: Pick<Booking, 'isBusy'> & Partial<Booking>;
  bookAppointment(): void;
}
