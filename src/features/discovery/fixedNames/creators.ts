import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { doctorList } from '../state/doctorList';
import { doctorPage } from '../state/doctorPage';
import { clinicDoctorRoster, doctorPageSlots, doctorProfileForPatient, doctorRoster } from './operations';

export const discoveryCreators = {
  resetAllDoctors: doctorList.reset,
  ...creatorsOf('fetchAllDoctors', doctorList, { reset: 'resetAllDoctorsAction' }),
  ...creatorsOf('fetchDoctorDataForPatient', doctorPage, { reset: 'resetDoctorDataForPatientAction' }),
  ...creatorsOf('updateAvailabilitiesInDoctorDataForPatient', doctorPageSlots, { toggle: null }),
  ...creatorsOf('fetchDoctorProfileForPatient', doctorProfileForPatient),
  ...creatorsOf('getAllDoctors', doctorRoster, { toggle: 'getAllDoctorsUpdateSuccessOrErrorToggleAction' }),
  ...creatorsOf('getAllDoctorsForClinic', clinicDoctorRoster, { reset: 'resetGetAllDoctorsForClinicAction' }),
};
