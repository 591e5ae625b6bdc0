import { useDispatch } from 'react-redux';
import { fetchOwnProfileAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';

/** The profile of whoever is signed in, patient or doctor. */
export function useOwnProfile() {
  const dispatch = useDispatch();
  const role = useAppSelector((state) => state.LoginReducer.userRole);
  const profile = useAppSelector((state) =>
    role === 'ROLE_PATIENT'
      ? state.PatientProfileReducer.patientProfile
      : state.DoctorProfileReducer.doctorProfile,
  );
  return { role, profile, reloadProfile: () => void dispatch(fetchOwnProfileAction(role)) };
}
