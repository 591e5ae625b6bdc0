import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { alert } from '@/platform/alert';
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

function begin(navigation: Navigation, patient: PatientProfile, openWizard: () => void) {
  if (patient.user.phoneNumber) openWizard();
  else askForPhoneNumber(navigation);
}

/** For the Book button on a doctor's card: a guest must sign in first, and a patient needs a phone number. */
export function useStartBooking(navigation: Navigation, openWizard: (doctor: DoctorDTO) => void) {
  const store = useStore<RootState>();
  /** The doctor who was chosen before the patient's profile had arrived. */
  const [waitingDoctor, setWaitingDoctor] = useState<DoctorDTO>();
  const { send: awaitProfile, busy } = useWrite(patientProfile, {
    errorText: () => t('Generic:error'),
    onSuccess(patient) {
      if (waitingDoctor && navigation.isFocused())
        begin(navigation, patient, () => openWizard(waitingDoctor));
    },
  });

  // Stays the same function as long as `openWizard` does, so that the cards of a long list are not drawn again.
  const startBooking = useCallback(
    (doctor: DoctorDTO) => {
      const { LoginReducer: session, PatientProfileReducer: held } = store.getState();
      if (!session.isLoggedIn) return navigation.navigate('Account');
      if (held.patientProfile) return begin(navigation, held.patientProfile, () => openWizard(doctor));
      setWaitingDoctor(doctor);
      awaitProfile();
    },
    [awaitProfile, navigation, openWizard, store],
  );

  return { startBooking, waitingDoctorId: busy ? waitingDoctor?.id : undefined };
}
