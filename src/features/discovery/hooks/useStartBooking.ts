import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { showToast } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import type { DoctorDTO, PatientProfile } from '@/records';
import { fetchPatientProfileAction, fetchPatientProfileSuccessOrErrorToggleAction } from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/useAppSelector';
import { useOutcome } from '@/store/useOutcome';

function askForPhoneNumber(navigation: Navigation) {
  const addNumber = () => navigation.navigate('More', { screen: 'ChangePhoneNumber', initial: false });
  alert(
    t('changePhone:incompleteProfile'),
    t('changePhone:invalidPhone'),
    [
      { text: t('changePhone:askLater'), style: 'cancel' },
      { text: t('changePhone:ok'), onPress: addNumber },
    ],
    { cancelable: false },
  );
}

function openWizard(navigation: Navigation, patient: PatientProfile, doctor: DoctorDTO) {
  if (!patient.user.phoneNumber) return askForPhoneNumber(navigation);
  navigation.navigate('BookOnlineAppointment', { profile: doctor });
  logEvent('book_appointment', { type: 'Booking Started' });
}

/** Book on a doctor's card: a guest signs in first, and a patient needs a phone number. */
export function useStartBooking(navigation: Navigation) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const { patientProfile, fetchFirstTime, success, error } = useAppSelector(
    (state) => state.PatientProfileReducer,
  );
  /** Chosen before the patient's profile had arrived. */
  const [waitingDoctor, setWaitingDoctor] = useState<DoctorDTO>();

  useEffect(() => {
    if (isPatient && fetchFirstTime) dispatch(fetchPatientProfileAction());
  }, [dispatch, isPatient, fetchFirstTime]);

  useOutcome({
    success,
    error,
    toggle: fetchPatientProfileSuccessOrErrorToggleAction,
    mine: !!waitingDoctor,
    onSuccess: () => {
      setWaitingDoctor(undefined);
      if (patientProfile && waitingDoctor && navigation.isFocused())
        openWizard(navigation, patientProfile, waitingDoctor);
    },
    onError: () => {
      setWaitingDoctor(undefined);
      showToast('error', t('Generic:error'));
    },
  });

  // The same function for the whole visit, so that the cards of a long list are not drawn again.
  const startBooking = useCallback(
    (doctor: DoctorDTO) => {
      const { LoginReducer: session, PatientProfileReducer: held } = store.getState();
      if (!session.isLoggedIn) return navigation.navigate('Account');
      if (held.patientProfile) return openWizard(navigation, held.patientProfile, doctor);
      if (!held.isLoading) dispatch(fetchPatientProfileAction());
      setWaitingDoctor(doctor);
    },
    [dispatch, navigation, store],
  );

  return { startBooking, waitingDoctorId: waitingDoctor?.id };
}
