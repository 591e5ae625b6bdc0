import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { AppointmentStatus } from '@/features/appointments/state/AppointmentStatus';
import { heldStay } from '@/features/instantRooms/state/patientStay';
import { entryDraftKey } from '@/features/instantRooms/state/roomEntry';
import { openStay } from '@/features/instantRooms/state/stayRecord';
import { PAY_WITH_REAL_CREDIT } from '@/features/wallet/shared/PaymentConstants';
import { t } from '@/foundation/i18n';
import type { InstantPusherData } from '@/foundation/routes';
import { showToast } from '@/foundation/toast/toastState';
import { device } from '@/platform/device';
import type { AppointmentPayingMethod, InstantDoctor, PromoMeta } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { NO_TERMS } from '../rules/choices';
import { INSTANT_STEPS, type InstantStep } from '../rules/instantSteps';
import { isDescribed } from '../rules/steps';
import { useBill } from './useBill';
import type { Checkout } from './useCheckout';
import { useComplaint } from './useComplaint';
import { useLastLook } from './useLastLook';

interface Ways {
  leave(): void;
  /** Shows the same doctor with the fee that the room has now. */
  showDoctor(doctor: InstantDoctor): void;
  /** Entering the room is what books and pays. */
  enterRoom(pusherData: InstantPusherData): void;
}

/**
 * The wizard for an instant visit. It hands the patient's choices to the doctor's waiting room, which books
 * the visit.
 */
export function useInstantWizard({ doctorDTO: doctor, fee }: InstantDoctor, ways: Ways) {
  const [reached, setReached] = useState<InstantStep>('mode');
  const [modeOfConsultation, setModeOfConsultation] = useState(NO_TERMS.modeOfConsultation);
  const channel = `presence-${doctor.id}` as const;
  const { complaint, ...describing } = useComplaint(entryDraftKey(channel));
  const billing = useBill(fee, true);
  const { promo } = billing;
  const isFree = fee === 0;
  // A free visit has no checkout.
  const currentStep = isFree && reached === 'checkout' ? 'summary' : reached;
  // The patient's place in another doctor's waiting room, if any. Entering this doctor's room gives it up.
  const leftStay = openStay(useAppSelector(heldStay));

  // The request to enter names no fee, and the doctor may have opened the room again at another one. So we read the
  // fee once more before the patient enters.
  const lastLook = useLastLook({
    billing,
    step: currentStep,
    from: { openRooms: true },
    onSeen({ openRooms }) {
      const room = openRooms?.find(({ doctorDTO }) => doctorDTO?.id === doctor.id);
      // If the room is closed, the patient goes on to its waiting room, which says why he cannot enter.
      if (!room || room.fee === fee) return;
      if (Number.isFinite(room.fee)) return ways.showDoctor(room);
      showToast('error', t('AppointmentWizard:feeChanged'));
      ways.leave();
    },
    pay() {
      const method = isFree ? PAY_WITH_REAL_CREDIT : billing.method;
      if (method !== null) handleSubmit(method);
    },
  });

  // A second tap can come while the waiting room is already opening, and must not enter it again.
  const navigation = useNavigation();
  function enter() {
    if (!navigation.isFocused()) return;
    lastLook.agree();
    lastLook.look();
  }

  function handleSubmit(method: AppointmentPayingMethod) {
    const promoCode = promo.status === 'accepted' ? promo.code : null;
    ways.enterRoom({
      channel_name: channel,
      problemDes: complaint.problemDetails,
      initialStatus: 'pending',
      isNewAppointment: true,
      isPromo: method,
      promoMeta: JSON.stringify({ promoCode, platform: device.platformCode } satisfies PromoMeta),
    });
  }

  const checkout: Checkout = {
    ...billing,
    booking: { isBusy: lastLook.busy },
    bookAppointment: enter,
  };

  const state = {
    doctor,
    fee,
    isFree,
    leftStay,
    /**
     * The wallet is too low, but the fee paid for another room can come back if the patient leaves that room
     * first. We would leave it only after booking this one.
     */
    isFeeElsewhere:
      !!billing.isCombinedInsufficient && !!leftStay && leftStay.status !== AppointmentStatus.INSTANT_STARTED,
    currentStep,
    canGoOn: currentStep === 'mode' || isDescribed(complaint),
    modeOfConsultation,
    complaint,
    checkout,
  };

  const actions = {
    onNextPress() {
      if (currentStep === 'summary' && isFree) enter();
      else setReached(INSTANT_STEPS[currentStep].next);
    },
    onBackPress() {
      const { previous } = INSTANT_STEPS[currentStep];
      if (previous) setReached(previous);
      else ways.leave();
    },
    setModeOfConsultation,
    ...describing,
  };

  return { state, actions };
}

export type InstantWizard = ReturnType<typeof useInstantWizard>;
