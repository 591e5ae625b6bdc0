import type { SagaIterator } from 'redux-saga';
import { all, call, put } from 'redux-saga/effects';
import { clinicSlots, type ClinicSlotWindow } from '@/features/clinics/state/clinicSlots';
import { withFeesNow } from '@/features/discovery/state/doctorPage';
import type { SlotWindow } from '@/features/discovery/state/slotWindow';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { pusherDoctor } from '@/features/instantRooms/state/pusherDoctor';
import { rereadRates } from '@/foundation/location';
import { notSignedIn, operation, runAsStep } from '@/foundation/request';
import type { DoctorDTO, InstantDoctor, PatientProfile, PromoCodeValidationResult } from '@/records';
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

/** What the store does not hold. Slots, rates and balances are in their slices. */
export interface Found {
  doctor?: DoctorDTO;
  openRooms?: InstantDoctor[];
  promotion?: { data: PromoCodeValidationResult };
}

/** Not as a request: any page that comes into view reads them too, and would end this one. */
function* rereadBalances(): SagaIterator {
  const profile: PatientProfile | typeof notSignedIn = yield call(patientProfile.run, undefined, {
    type: patientProfile.types.request,
  });
  if (profile !== notSignedIn) yield put(patientProfile.success(profile));
}

/** Reads again, just before anything is paid, all that its total is made of. */
export const lastLook = operation({
  type: 'LOOK_AGAIN_BEFORE_PAYING',
  *run({ from, code }: { from: FeeSources; code: string }): SagaIterator<Found> {
    const { onlineSlots: online, clinicSlots: atClinics, doctor, openRooms } = from;
    return yield all({
      rates: call(rereadRates),
      balances: call(rereadBalances),
      ...(online && { online: call(() => runAsStep(doctorAvailabilities, { data: online })) }),
      ...(atClinics && { atClinics: call(() => runAsStep(clinicSlots, atClinics)) }),
      ...(doctor && { doctor: call(withFeesNow, doctor) }),
      ...(openRooms && { openRooms: call(() => runAsStep(pusherDoctor)) }),
      ...(code !== '' && { promotion: call(() => runAsStep(promoCode, code)) }),
    });
  },
});
