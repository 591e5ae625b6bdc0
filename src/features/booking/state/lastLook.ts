import type { SagaIterator } from 'redux-saga';
import { all, call } from 'redux-saga/effects';
import { clinicSlots, type ClinicSlotWindow } from '@/features/clinics/state/clinicSlots';
import { withFeesNow } from '@/features/discovery/state/doctorPage';
import type { SlotWindow } from '@/features/discovery/state/slotWindow';
import { pusherDoctor } from '@/features/instantRooms/state/pusherDoctor';
import { rereadRates } from '@/foundation/location';
import { operation, runAsStep } from '@/foundation/request';
import type { DoctorDTO, InstantDoctor, PromoCodeValidationResult } from '@/records';
import { doctorAvailabilities } from './doctorAvailabilities';
import { promoCode } from './promoCode';

/** Where the fee of a booking stands. */
export interface FeeSources {
  onlineSlots?: SlotWindow;
  clinicSlots?: ClinicSlotWindow;
  /** For the fee of messages, the commission of a clinic, and slots that came with the record. */
  doctor?: DoctorDTO;
  openRooms?: true;
}

/** What the store does not hold. Slots and rates are in their slices. */
export interface Found {
  doctor?: DoctorDTO;
  openRooms?: InstantDoctor[];
  promotion?: { data: PromoCodeValidationResult };
}

/** Reads again, just before anything is paid, all that its total is made of. */
export const lastLook = operation({
  type: 'LOOK_AGAIN_BEFORE_PAYING',
  *run({ from, code }: { from: FeeSources; code: string }): SagaIterator<Found> {
    const { onlineSlots: online, clinicSlots: atClinics, doctor, openRooms } = from;
    return yield all({
      rates: call(rereadRates),
      ...(online && { online: call(() => runAsStep(doctorAvailabilities, { data: online })) }),
      ...(atClinics && { atClinics: call(() => runAsStep(clinicSlots, atClinics)) }),
      ...(doctor && { doctor: call(withFeesNow, doctor) }),
      ...(openRooms && { openRooms: call(() => runAsStep(pusherDoctor)) }),
      ...(code !== '' && { promotion: call(() => runAsStep(promoCode, code)) }),
    });
  },
});
