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

/** Where the server keeps the fee of a booking. The last look reads each source that is named. */
export interface FeeSources {
  onlineSlots?: SlotWindow;
  clinicSlots?: ClinicSlotWindow;
  /** The doctor's record has the fee for messages, the commission on a visit to a clinic, and the nearest slots. */
  doctor?: DoctorDTO;
  openRooms?: true;
}

/** The results that the wizard takes from the answer. It finds slots, rates and balances in the store. */
export interface Found {
  doctor?: DoctorDTO;
  openRooms?: InstantDoctor[];
  promotion?: { data: PromoCodeValidationResult };
}

/**
 * Calls the read itself, since a request would be dropped as soon as another page comes into view and requests the
 * profile.
 */
function* rereadBalances(): SagaIterator {
  const profile: PatientProfile | typeof notSignedIn = yield call(patientProfile.run, undefined, {
    type: patientProfile.types.request,
  });
  if (profile !== notSignedIn) yield put(patientProfile.success(profile));
}

/** Reads the balances and all that the total is made of again, just before the patient pays. */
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
