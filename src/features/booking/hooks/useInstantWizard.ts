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
  /** The same doctor, as the room is now. */
  showDoctor(doctor: InstantDoctor): void;
  /** Entering the room is what books and pays. */
  enterRoom(pusherData: InstantPusherData): void;
}

/** Holds the step and the patient's choices, and hands them to the doctor's waiting room. */
export function useInstantWizard({ doctorDTO: doctor, fee }: InstantDoctor, ways: Ways) {
  const [reached, setReached] = useState<InstantStep>('mode');
  const [modeOfConsultation, setModeOfConsultation] = useState(NO_TERMS.modeOfConsultation);
  const channel = `presence-${doctor.id}` as const;
  const { complaint, ...describing } = useComplaint(entryDraftKey(channel));
  const billing = useBill(fee, true);
  const { promo } = billing;
  const isFree = fee === 0;
  // What is free is not checked out.
  const currentStep = isFree && reached === 'checkout' ? 'summary' : reached;
  // Entering this room gives up the place in another.
  const leftStay = openStay(useAppSelector(heldStay));

  // The booking does not say which fee was agreed to, and the room may have been opened anew at another one.
  const lastLook = useLastLook({
    billing,
    step: currentStep,
    from: { openRooms: true },
    onSeen({ openRooms }) {
      const now = openRooms?.find(({ doctorDTO }) => doctorDTO?.id === doctor.id);
      // A room that is gone is refused at its door, with the reason.
      if (!now || now.fee === fee) return;
      if (Number.isFinite(now.fee)) return ways.showDoctor(now);
      showToast('error', t('AppointmentWizard:feeChanged'));
      ways.leave();
    },
    pay() {
      const method = isFree ? PAY_WITH_REAL_CREDIT : billing.method;
      if (method !== null) handleSubmit(method);
    },
  });

  // The waiting room may be opening already, over a second tap.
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
    /** It pays nothing before the patient has left: the place there is given up last. */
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
