import { useDispatch } from 'react-redux';
import { fetchDoctorProfileAction, fetchPatientProfileAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';

/** The profile of whoever is signed in, patient or doctor. */
export function useOwnProfile() {
  const dispatch = useDispatch();
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const profile = useAppSelector((state) =>
    isPatient ? state.PatientProfileReducer.patientProfile : state.DoctorProfileReducer.doctorProfile,
  );
  return {
    profile,
    reloadProfile: () => void dispatch(isPatient ? fetchPatientProfileAction() : fetchDoctorProfileAction()),
  };
}
