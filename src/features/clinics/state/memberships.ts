/** The signed-in doctor's links to clinics. */
import { ApiClient, Endpoints, pathOf, settled, usableList, withQuery } from '@/foundation/api';
import { doubt, UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, operation, readOperation, requestSlice } from '@/foundation/request';
import type { Clinic, ClinicId, DoctorClinicStatus, DoctorId } from '@/records';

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

export const addClinicForDoctor = operation({
  type: 'ADD_NEW_CLINICS',
  run: ({ clinicId, profileId }: { clinicId: ClinicId; profileId: DoctorId }) =>
    ApiClient.postRequestData(
      withQuery(`${Endpoints.CLINIC_URL}/${pathOf(clinicId, 'doctor')}`, { doctorId: profileId }),
    ),
});

interface StatusChange {
  clinicID: ClinicId;
  Status: DoctorClinicStatus;
  profileId: DoctorId;
}

export const updateDoctorClinicStatus = operation({
  type: 'UPDATE_DOCTOR_CLINIC_STATUS',
  failureIn: 'payload',
  async run({ clinicID, Status, profileId }: StatusChange) {
    const url = `${Endpoints.CLINIC_URL}/${pathOf(clinicID, 'doctor', profileId)}`;
    async function isDone() {
      const clinics = await readDoctorClinics();
      const clinic = clinics === notSignedIn ? undefined : clinics.find(({ id }) => id === clinicID);
      return clinic?.doctorStatus === Status || undefined;
    }
    const sent = ApiClient.putRequestData(withQuery(url, { status: Status })).then((answer) =>
      answer === null ? Promise.reject(doubt(UNREADABLE_ANSWER)) : answer,
    );
    return settled<unknown>(sent, isDone);
  },
});
