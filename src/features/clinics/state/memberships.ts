/** The signed-in doctor's links to clinics. */
import type { SagaIterator } from 'redux-saga';
import { answered, ApiClient, Endpoints, pathOf, settled, usableList, withQuery } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, onceOnly, operation, readOperation, requestSlice } from '@/foundation/request';
import type { Clinic, ClinicId, DoctorClinicStatus, DoctorId } from '@/records';

/**
 * Shared by the stored list and by the read-back after a write, so both see the same answer.
 */
export const readDoctorClinics = () =>
  ApiClient.getRequestData<Clinic[]>(Endpoints.FETCH_DOCTOR_CLINICS_URL).then(usableList);

export const doctorClinics = readOperation({
  type: 'FETCH_DOCTOR_CLINICS',
  names: {
    toggle: 'FETCH_DOCTOR_CLINICS_SUCCESS_OR_ERROR_TOGGLE_ACTION',
    reset: 'RESET_DOCTOR_CLINICS_SUCCESS_OR_ERROR_TOGGLE_ACTION',
  },
  failureIn: 'payload',
  field: 'doctorClinic',
  run: readDoctorClinics,
});

export const DoctorClinicReducer = requestSlice([doctorClinics]);

export const newClinics = readOperation({
  type: 'GET_NEW_CLINICS',
  names: { reset: 'RESET_NEW_CLINICS' },
  field: 'newClinics',
  run: () => ApiClient.getRequestData<Clinic[]>(Endpoints.GET_NEW_CLINICS_URL).then(usableList),
});

export const GetNewClinicsReducer = requestSlice([newClinics]);

/**
 * Gives the clinic as the server now lists it for the doctor, or undefined if it is not in the
 * list.
 */
async function readBackClinic(clinicId: ClinicId) {
  const clinics = await readDoctorClinics();
  // Without this throw, the signed-out answer would be searched as if it were the doctor's list,
  // and the clinic would seem to be absent.
  if (clinics === notSignedIn) throw UNREADABLE_ANSWER;
  return clinics.find(({ id }) => id === clinicId);
}

const applyOnce = onceOnly({
  name: 'clinic',
  // Applications are told apart by clinic alone; profileId plays no part.
  about: ({ clinicId }) => clinicId,
  async send({
    clinicId,
    profileId,
  }: {
    clinicId: ClinicId;
    profileId: DoctorId;
  }): Promise<{ reply: unknown }> {
    const url = withQuery(`${Endpoints.CLINIC_URL}/${pathOf(clinicId, 'doctor')}`, { doctorId: profileId });
    // The reply is wrapped in an object so that even an empty one differs from the undefined that
    // readBack gives for a clinic not found.
    return { reply: await answered(ApiClient.postRequestData(url)) };
  },
  async readBack([first]) {
    const reply = await readBackClinic(first!.request.clinicId);
    return reply && { reply };
  },
});

export const addClinicForDoctor = operation({
  type: 'ADD_NEW_CLINICS',
  // Runs the application through applyOnce and unwraps the reply, whether send or readBack
  // supplied it.
  *run(application: { clinicId: ClinicId; profileId: DoctorId }): SagaIterator<unknown> {
    return (yield* applyOnce.run(application)).reply;
  },
});

interface StatusChange {
  clinicID: ClinicId;
  Status: DoctorClinicStatus;
  profileId: DoctorId;
}

export const updateDoctorClinicStatus = operation({
  type: 'UPDATE_DOCTOR_CLINIC_STATUS',
  failureIn: 'payload',
  // The doctor is part of the path here, while an application sends the doctor in the query.
  run({ clinicID, Status, profileId }: StatusChange) {
    const url = `${Endpoints.CLINIC_URL}/${pathOf(clinicID, 'doctor', profileId)}`;
    // The check gives true when the list shows the wanted status, and undefined, not false, when
    // the status differs or the clinic is absent.
    return settled<unknown>(
      ApiClient.putRequestData(withQuery(url, { status: Status })),
      async () => (await readBackClinic(clinicID))?.doctorStatus === Status || undefined,
    );
  },
});
