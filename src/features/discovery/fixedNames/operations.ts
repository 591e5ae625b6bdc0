/*
 * Defines four requests about doctors: the slots in a window, one doctor's profile and two
 * rosters. Each pairs an action type with a `run` that calls the API. The slots and the profile
 * also pass their answer through a check, while the rosters hand it on as unknown data.
 */
import { ApiClient, Endpoints, pathOf, usableList, usableRecord, withQuery } from '@/foundation/api';
import { handleLatest, operation } from '@/foundation/request';
import type { DoctorDTO, DoctorId, PatientAvailabilitySlot } from '@/records';
import { doctorPage } from '../state/doctorPage';
import { slotsUrl, type SlotWindow } from '../state/slotWindow';

/**
 * Takes its toggle type from `doctorPage`, so a single toggle action serves both the page and its
 * slots.
 */
export const doctorPageSlots = operation({
  type: 'UPDATE_DOCTOR_AVAILABILITIES_IN_DOCTOR_DATA_FOR_PATIENT_VIEW',
  names: { toggle: doctorPage.types.toggle },
  run: (window: SlotWindow) =>
    ApiClient.getRequestData<PatientAvailabilitySlot[]>(slotsUrl(window)).then(usableList),
});

export const doctorProfileForPatient = operation({
  type: 'FETCH_DOCTOR_PROFILE_FOR_PATIENT',
  // Nothing is caught here, so a failed call rejects the promise that `run` returns.
  async run({ doctorId }: { doctorId: DoctorId }) {
    const url = Endpoints.FETCH_DOCTOR_PROFILE_FOR_PATIENT_URL + pathOf(doctorId);
    return usableRecord('id', await ApiClient.getRequestData<DoctorDTO>(url));
  },
});

/** The two rosters give whole lists of doctors. The app's own searches read pages. */
export const doctorRoster = operation({
  type: 'GET_ALL_DOCTORS',
  run: ({ availability }: { availability: string | number | boolean }) =>
    ApiClient.getRequestData<unknown>(
      withQuery(Endpoints.GET_ALL_AVAILABLE_OR_NOT_AVAILABLE_DOCTORS_URL, { availability }),
    ),
});

/**
 * Unlike the other three, this request goes out without authorisation.
 */
export const clinicDoctorRoster = operation({
  type: 'GET_ALL_CLINIC_DOCTORS',
  names: { reset: 'GET_ALL_CLINIC_DOCTORS_RESET' },
  run: () =>
    ApiClient.getRequestDataWithoutAuth<unknown>(
      withQuery(Endpoints.FETCH_ALL_CLINICAL_DOCTORS, { status: 1 }),
    ),
});

export const unusedDiscoveryHandlers = [
  handleLatest(doctorPageSlots),
  handleLatest(doctorProfileForPatient),
  handleLatest(doctorRoster),
  handleLatest(clinicDoctorRoster),
];
