import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showToast } from '@/components/Toast';
import { heldStay } from '@/features/instantRooms/state/patientStay';
import { pusherDoctor } from '@/features/instantRooms/state/pusherDoctor';
import { PAY_WITH_REAL_CREDIT } from '@/features/wallet/shared/PaymentConstants';
import { t } from '@/foundation/i18n';
import type { InstantPusherData } from '@/foundation/routes';
import { device } from '@/platform/device';
import type { AppointmentPayingMethod, AppointmentType, InstantDoctor, PromoMeta } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import { INSTANT_STEPS, type InstantStep } from '../rules/instantSteps';
import { isDescribed } from '../rules/steps';
import type { Complaint } from '../state/types';
import { useBill } from './useBill';
import type { Checkout } from './useCheckout';

interface Ways {
  leave(): void;
  /** The same doctor, as the room is now. */
  showDoctor(doctor: InstantDoctor): void;
  /** Entering the room is what books and pays. */
  enterRoom(pusherData: InstantPusherData): void;
}

/** Holds the step and the patient's choices, and hands them to the doctor's waiting room. */
export function useInstantWizard({ doctorDTO: doctor, fee }: InstantDoctor, ways: Ways) {
  const [currentStep, setCurrentStep] = useState<InstantStep>('mode');
  const [modeOfConsultation, setModeOfConsultation] = useState({ audio: false, video: true, message: false });
  const [complaint, setComplaint] = useState<Complaint>({ selectedType: null, problemDetails: '' });
  const billing = useBill(fee);
  const { promo } = billing;
  const isFree = fee === 0;
  // Entering this room gives up the place in another.
  const leftStay = useAppSelector(heldStay);

  // Back here without a place in the room: the code may be what was refused, so it is not taken on trust again.
  const isFocused = useIsFocused();
  const wasHandedOver = useRef(false);
  const checkCodeAgain = useEffectEvent(() => {
    if (wasHandedOver.current && promo.status === 'accepted') promo.apply();
    wasHandedOver.current = false;
  });
  useEffect(() => {
    if (isFocused) checkCodeAgain();
  }, [isFocused]);

  // The booking does not say which fee was agreed to, and the room may have been opened anew at another one.
  const lastLook = useWrite(pusherDoctor, {
    errorText: () => t('Generic:error'),
    onSuccess(online) {
      const now = online.find(({ doctorDTO }) => doctorDTO?.id === doctor.id);
      const method = isFree ? PAY_WITH_REAL_CREDIT : billing.method;
      // A room that is gone is refused at its door, with the reason.
      if (!now || now.fee === fee) return void (method !== null && handleSubmit(method));
      showToast('error', t('AppointmentWizard:feeChanged'));
      if (!Number.isFinite(now.fee)) return ways.leave();
      ways.showDoctor(now);
      setCurrentStep('summary');
    },
  });

  function handleSubmit(method: AppointmentPayingMethod) {
    const promoCode = promo.status === 'accepted' && !isFree ? promo.code : null;
    wasHandedOver.current = true;
    ways.enterRoom({
      channel_name: `presence-${doctor.id}`,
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
    bookAppointment: () => lastLook.send(),
  };

  const state = {
    doctor,
    fee,
    isFree,
    leftStay,
    currentStep,
    canGoOn: currentStep === 'mode' || isDescribed(complaint),
    modeOfConsultation,
    complaint,
    checkout,
  };

  const actions = {
    onNextPress() {
      if (currentStep === 'summary' && isFree) lastLook.send();
      else setCurrentStep(INSTANT_STEPS[currentStep].next);
    },
    onBackPress() {
      const { previous } = INSTANT_STEPS[currentStep];
      if (previous) setCurrentStep(previous);
      else ways.leave();
    },
    setModeOfConsultation,
    setSelectedType: (selectedType: AppointmentType) => setComplaint((held) => ({ ...held, selectedType })),
    setProblemDetails: (problemDetails: string) => setComplaint((held) => ({ ...held, problemDetails })),
  };

  return { state, actions };
}

export type InstantWizard = ReturnType<typeof useInstantWizard>;
