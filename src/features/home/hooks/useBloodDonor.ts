import { useEffect, useState } from 'react';
import { bloodDonor } from '@/features/healthRecords/state/bloodDonor';
import { t } from '@/foundation/i18n';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';

const THANKS_MS = 3000;

/** The switch moves at once, and follows the profile again when the change fails or a newer profile has come. */
export function useBloodDonor() {
  const profile = useAppSelector((state) => state.PatientProfileReducer.patientProfile);
  const [wanted, setWanted] = useState(false);
  const [saved, setSaved] = useState<{ isDonor: boolean; over: typeof profile }>();
  const [thanks, setThanks] = useState(false);

  const { send, busy } = useWrite(bloodDonor, {
    onSuccess(_, [isDonor]) {
      setSaved({ isDonor, over: profile });
      setThanks(isDonor);
    },
    errorText: () => t('Generic:error'),
  });

  useEffect(() => {
    if (!thanks) return;
    const timer = setTimeout(() => setThanks(false), THANKS_MS);
    return () => clearTimeout(timer);
  }, [thanks]);

  const known = saved?.over === profile ? saved.isDonor : profile?.bloodDonor;
  return {
    /** Undefined until the profile has come. */
    isDonor: busy ? wanted : known,
    disabled: busy || !profile,
    thanks,
    turn(isDonor: boolean) {
      setWanted(isDonor);
      send(isDonor);
    },
  };
}

export type BloodDonor = ReturnType<typeof useBloodDonor>;
