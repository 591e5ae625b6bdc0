/*
 * Reads what a patient sees of one doctor: the profile, the reviews and the slots of a time
 * window, kept together as doctorData. The profile request is shared with withFeesNow, which
 * refreshes only the fees and the summary of a record that the caller already has.
 */
import { ApiClient, Endpoints, pathOf, usableList, usableRecord } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { DoctorDTO, DoctorId, DoctorReview, PatientAvailabilitySlot } from '@/records';
import { recentAvailabilityOf } from './doctorRecord';
import { slotsUrl, type SlotWindow } from './slotWindow';
import type { DoctorDataForPatient } from './types';

const readDoctor = (id: DoctorId) =>
  ApiClient.getRequestDataWithoutAuth<DoctorDTO>(
    Endpoints.FETCH_DOCTOR_PROFILE_FOR_PATIENT_URL + pathOf(id),
  ).then((doctor) => usableRecord('id', doctor));

/** The doctor's record with its fees as they are now. What the answer leaves out stays as it was. */
export async function withFeesNow(doctor: DoctorDTO): Promise<DoctorDTO> {
  // If this read fails, the error goes to the caller and no record is returned.
  const read = await readDoctor(doctor.id);
  const { recentAvailability, bookingCommission } = read;
  // A summary that is missing, broken or an empty object has no keys, so the old one is kept.
  const hasSummary = Object.keys(recentAvailabilityOf(read)).length > 0;
  // A new record is made and the given one stays unchanged. A commission of 0 replaces the old
  // one; only null or undefined does not.
  return {
    ...doctor,
    recentAvailability: hasSummary ? recentAvailability : doctor.recentAvailability,
    bookingCommission: bookingCommission ?? doctor.bookingCommission,
  };
}

export const doctorPage = readOperation({
  type: 'FETCH_DOCTOR_DATA_FOR_PATIENT',
  names: { reset: 'RESET_DOCTOR_DATA_FOR_PATIENT' },
  field: 'doctorData',
  // Only the doctor counts here, not the start and end of the window.
  about: (window) => window.doctorId,
  run: async (window: SlotWindow): Promise<DoctorDataForPatient> => {
    const read = ApiClient.getRequestDataWithoutAuth;
    // The three requests run side by side, and if one of them rejects, the whole read fails.
    const [profile, reviews, availabilities] = await Promise.all([
      readDoctor(window.doctorId),
      read<DoctorReview[]>(Endpoints.FETCH_DOCTOR_REVIEWS_FOR_PATIENT_URL + pathOf(window.doctorId)),
      read<PatientAvailabilitySlot[]>(slotsUrl(window)),
    ]);
    // Reviews that are no list count as none, so they don't cost the patient the rest of the page.
    return {
      profile,
      reviews: Array.isArray(reviews) ? usableList(reviews) : [],
      availabilities,
    };
  },
});

export const FetchDoctorDataForPatientReducer = requestSlice([doctorPage]);
