import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { doctorList } from '../state/doctorList';
import { doctorPage } from '../state/doctorPage';
import { clinicDoctorRoster, doctorPageSlots, doctorProfileForPatient, doctorRoster } from './operations';

type Search = Parameters<typeof doctorList.request>[0];

/** Takes over what it knows, and nothing else. */
const fetchAllDoctorsAction = ({
  specialityId,
  pageNumber,
  fullName,
  gender,
  rating,
  fee,
  ...rest
}: Search) =>
  doctorList.request({
    specialityId,
    pageNumber,
    fullName,
    gender,
    rating,
    fee,
    modeOfConsultation: rest.modeOfConsultation,
  });

export const discoveryCreators = {
  resetAllDoctors: doctorList.reset,
  fetchAllDoctorsAction,
  ...creatorsOf('fetchAllDoctors', doctorList, { request: null, reset: 'resetAllDoctorsAction' }),
  ...creatorsOf('fetchDoctorDataForPatient', doctorPage, { reset: 'resetDoctorDataForPatientAction' }),
  ...creatorsOf('updateAvailabilitiesInDoctorDataForPatient', doctorPageSlots, { toggle: null }),
  ...creatorsOf('fetchDoctorProfileForPatient', doctorProfileForPatient),
  ...creatorsOf('getAllDoctors', doctorRoster, { toggle: 'getAllDoctorsUpdateSuccessOrErrorToggleAction' }),
  ...creatorsOf('getAllDoctorsForClinic', clinicDoctorRoster, { reset: 'resetGetAllDoctorsForClinicAction' }),
};
