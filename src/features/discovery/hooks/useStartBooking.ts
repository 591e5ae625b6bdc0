import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import type { DoctorDTO, PatientProfile } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { useWrite } from '@/store/useWrite';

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
  const store = useStore<RootState>();
  /** Chosen before the patient's profile had arrived. */
  const [waitingDoctor, setWaitingDoctor] = useState<DoctorDTO>();
  const { send: awaitProfile, busy } = useWrite(patientProfile, {
    errorText: () => t('Generic:error'),
    onSuccess(patient) {
      if (waitingDoctor && navigation.isFocused()) openWizard(navigation, patient, waitingDoctor);
    },
  });

  // The same function for the whole visit, so that the cards of a long list are not drawn again.
  const startBooking = useCallback(
    (doctor: DoctorDTO) => {
      const { LoginReducer: session, PatientProfileReducer: held } = store.getState();
      if (!session.isLoggedIn) return navigation.navigate('Account');
      if (held.patientProfile) return openWizard(navigation, held.patientProfile, doctor);
      setWaitingDoctor(doctor);
      awaitProfile();
    },
    [awaitProfile, navigation, store],
  );

  return { startBooking, waitingDoctorId: busy ? waitingDoctor?.id : undefined };
}
