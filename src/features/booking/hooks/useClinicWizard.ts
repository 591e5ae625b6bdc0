import { useState } from 'react';
import { emptyPhone } from '@/components/PhoneInput';
import { withCommission } from '@/features/clinics/state/freeClinics';
import { useNow } from '@/foundation/clock';
import { useForm } from '@/foundation/forms/useForm';
import type { RouteParams } from '@/foundation/routes';
import type { ClinicAvailability, DoctorDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { clinicBookingData } from '../rules/bookingData';
import { isSameSlot, offeredSlots, withSlotsOf } from '../rules/clinicSlots';
import { CLINIC_STEPS, type ClinicStep } from '../rules/clinicSteps';
import { isFilledIn, NOBODY, otherPersonErrors, patientMetaOf, WHILE_TYPING } from '../rules/otherPerson';
import { slotsOn } from '../rules/slots';
import { isDescribed } from '../rules/steps';
import { bookingDraftKey } from '../state/bookingDraftKey';
import type { ClinicSlot, Day, OtherPerson } from '../state/types';
import { useCheckout } from './useCheckout';
import { useComplaint } from './useComplaint';
import { useClinicMonthSlots } from './useMonthSlots';

interface When {
  /** The day comes from the calendar, not from the nearest days that the search had found. */
  findAnother: boolean;
  selectedDay: Day | null;
  /** A day in the month to which the patient has turned the calendar. Turning it chooses no day. */
  turnedTo: Day | null;
  /** The slot that the patient has pressed. We look it up in the newest answer, since it may be taken by now. */
  wish: ClinicSlot | null;
}

const NO_DAY = { selectedDay: null, turnedTo: null, wish: null };

interface Ways {
  leave(): void;
  /** Shows the newest record of the same doctor, with the slots that these clinics have now. */
  showDoctor(profile: DoctorDTO, recentAvailabilities: ClinicAvailability[]): void;
}

/**
 * The wizard for a visit to a clinic: the current step and the patient's choices. Slot, price, bill and
 * paying method follow from them.
 */
export function useClinicWizard(params: RouteParams['BookClinicAppointment'], { leave, showDoctor }: Ways) {
  const { profile: doctor, recentAvailabilities: clinics = [], clinicId } = params;
  const [reached, setReached] = useState<ClinicStep>('quickDate');
  const [{ findAnother, selectedDay, turnedTo, wish }, setWhen] = useState<When>({
    findAnother: false,
    ...NO_DAY,
  });
  const [isForOther, setIsForOther] = useState(false);
  const other = useForm<OtherPerson>({ ...NOBODY, phone: emptyPhone('LY') }, otherPersonErrors, WHILE_TYPING);
  const { complaint, ...describing } = useComplaint(bookingDraftKey(doctor.id));
  const ownProfile = useAppSelector((state) => state.PatientProfileReducer.patientProfile);

  const now = useNow();
  const { asked, ...read } = useClinicMonthSlots(doctor.id, clinicId, selectedDay ?? turnedTo);
  const month = { ...read, slots: offeredSlots(read.slots, { clinics, clinicId, findAnother }, now) };
  const daySlots = slotsOn(selectedDay, month.slots ?? []);
  const slot = daySlots.find((each) => isSameSlot(each, wish));
  const price = slot && withCommission(slot.fee, doctor);
  const patientMeta = isForOther ? patientMetaOf(other.values) : {};

  const checkout = useCheckout({
    doctorId: doctor.id,
    step: reached,
    fee: price,
    // Until the month is read, the slots come from the doctor's record, which is read again in any case.
    feeSources: { doctor, clinicSlots: read.slots ? asked : undefined },
    showDoctor: (latest) => showDoctor(latest, withSlotsOf(latest, clinics, now)),
    data: clinicBookingData(doctor, complaint, slot, patientMeta),
    slot,
    needsSlot: CLINIC_STEPS[reached].needsSlot,
    reloadSlots: month.reload,
  });
  const currentStep = checkout.isSlotLost ? 'time' : reached;

  const canGoOn: Record<ClinicStep, boolean> = {
    quickDate: daySlots.length > 0,
    calendar: daySlots.length > 0,
    time: !!slot,
    call: false,
    patient: !isForOther || isFilledIn(other.values),
    details: isDescribed(complaint),
    summary: isDescribed(complaint),
    checkout: false,
  };

  function showDays(step: 'quickDate' | 'calendar') {
    setWhen({ findAnother: step === 'calendar', ...NO_DAY });
    setReached(step);
  }

  function onNextPress() {
    const goOn = () => setReached(CLINIC_STEPS[currentStep].next);
    if (currentStep === 'time' && slot?.clinicSubscriptionType === 0) setReached('call');
    else if (currentStep === 'patient' && isForOther) other.submit(goOn);
    else goOn();
  }

  function onBackPress() {
    const { previous } = CLINIC_STEPS[currentStep];
    if (!previous) return leave();
    if (previous === 'quickDate')
      return showDays(currentStep === 'time' && findAnother ? 'calendar' : previous);
    if (previous === 'time') {
      setIsForOther(false);
      other.reset({ ...NOBODY, phone: other.values.phone });
    }
    setReached(previous);
  }

  const state = {
    doctor,
    clinics,
    currentStep,
    canGoOn: canGoOn[currentStep],
    month,
    selectedDay,
    turnedTo,
    daySlots,
    slot,
    price,
    isForOther,
    other,
    patient: isForOther ? patientMeta : ownProfile,
    complaint,
    checkout,
  };

  const actions = {
    onNextPress,
    onBackPress,
    findAnotherDate: () => showDays('calendar'),
    onDaySelect: (day: Day) =>
      setWhen((held) => (day === held.selectedDay ? held : { ...held, selectedDay: day, wish: null })),
    onMonthChange: (day: Day) => setWhen((held) => ({ ...held, ...NO_DAY, turnedTo: day })),
    onSlotSelect(chosen: ClinicSlot) {
      setWhen((held) => ({ ...held, wish: chosen }));
      // If a slot is lost at the checkout, a new one would lead straight back there, before its time and price
      // were seen.
      setReached('time');
    },
    setIsForOther(forOther: boolean) {
      setIsForOther(forOther);
      other.clearErrors();
    },
    ...describing,
  };

  return { state, actions };
}

export type ClinicWizard = ReturnType<typeof useClinicWizard>;
