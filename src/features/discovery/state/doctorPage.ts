import { ApiClient, Endpoints, pathOf, usableList, usableRecord } from '@/foundation/api';
import { operation, readOperation, requestSlice } from '@/foundation/request';
import type { DoctorDTO, DoctorReview, PatientAvailabilitySlot } from '@/records';
import type { DoctorDataForPatient } from '../types';
import { slotsUrl, type SlotWindow } from './slotWindow';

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

export const doctorPageSlots = operation({
  type: 'UPDATE_DOCTOR_AVAILABILITIES_IN_DOCTOR_DATA_FOR_PATIENT_VIEW',
  names: { toggle: doctorPage.types.toggle },
  field: 'availabilities',
  run: (window: SlotWindow) =>
    ApiClient.getRequestData<PatientAvailabilitySlot[]>(slotsUrl(window)).then(usableList),
});

const notUpdating = {
  isLoadingUpdating: false,
  successUpdating: false,
  errorUpdating: false,
  resetSucess: false,
};
const sinceReset = () => ({ resetSucess: false });

export const FetchDoctorDataForPatientReducer = requestSlice([doctorPage], {
  initial: notUpdating,
  on: {
    [doctorPage.types.request]: sinceReset,
    [doctorPage.types.success]: sinceReset,
    [doctorPage.types.failure]: sinceReset,
    [doctorPage.types.toggle]: () => notUpdating,
    [doctorPage.types.reset]: () => ({ resetSucess: true }),

    [doctorPageSlots.types.request]: () => ({ ...notUpdating, isLoadingUpdating: true }),
    [doctorPageSlots.types.success]: (
      { doctorData },
      { payload }: { payload: PatientAvailabilitySlot[] },
    ) => ({
      ...notUpdating,
      successUpdating: true,
      doctorData: doctorData && { ...doctorData, availabilities: payload },
    }),
    [doctorPageSlots.types.failure]: (_, { error }: { error: unknown }) => ({
      ...notUpdating,
      errorUpdating: true,
      doctorDataError: error,
    }),
  },
});
