import { ApiClient, Endpoints, pathOf, usableList, usableRecord } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { DoctorDTO, DoctorReview, PatientAvailabilitySlot } from '@/records';
import { slotsUrl, type SlotWindow } from './slotWindow';
import type { DoctorDataForPatient } from './types';

export const doctorPage = readOperation({
  type: 'FETCH_DOCTOR_DATA_FOR_PATIENT',
  names: { reset: 'RESET_DOCTOR_DATA_FOR_PATIENT' },
  field: 'doctorData',
  about: (window) => window.doctorId,
  run: async (window: SlotWindow): Promise<DoctorDataForPatient> => {
    const read = ApiClient.getRequestDataWithoutAuth;
    const doctor = pathOf(window.doctorId);
    const [profile, reviews, availabilities] = await Promise.all([
      read<DoctorDTO>(Endpoints.FETCH_DOCTOR_PROFILE_FOR_PATIENT_URL + doctor),
      read<DoctorReview[]>(Endpoints.FETCH_DOCTOR_REVIEWS_FOR_PATIENT_URL + doctor),
      read<PatientAvailabilitySlot[]>(slotsUrl(window)),
    ]);
    return {
      profile: usableRecord('id', profile),
      reviews: Array.isArray(reviews) ? usableList(reviews) : [],
      availabilities,
    };
  },
});

export const FetchDoctorDataForPatientReducer = requestSlice([doctorPage]);
