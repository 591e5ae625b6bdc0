import { useEffect, useEffectEvent } from 'react';
import { useDoctorProfile } from '@/features/profiles/shared/useDoctorProfile';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import type { ScreenProps } from '@/foundation/routes';
import { alert } from '@/platform/alert';
import type { DoctorProfile } from '@/records';
import { Awaited } from '../components/Awaited';
import { useDoctorRoom } from '../hooks/useDoctorRoom';
import { InstantAppointment } from './InstantAppointment';

export function DoctorInstantAppointmentScreen({ navigation }: ScreenProps<'DoctorInstantAppointment'>) {
  const profile = useDoctorProfile();
  useEffect(() => {
    if (profile.failed) showToast('error', profile.failure);
  }, [profile.failed, profile.failure]);
  if (profile.data?.public) return <OwnRoom profile={profile.data} />;
  if (profile.data) return <UnderReview onDismiss={() => navigation.popTo('Profile')} />;
  return <Awaited read={profile} />;
}

const OwnRoom = ({ profile }: { profile: DoctorProfile }) => (
  <InstantAppointment profile={profile} controls={useDoctorRoom(profile)} />
);

/** A doctor whose profile is still under review may not consult yet. */
function UnderReview({ onDismiss }: { onDismiss: () => void }) {
  const tell = useEffectEvent(() =>
    alert(
      t('DoctorInstantScreen:Error'),
      t('DoctorInstantScreen:doctorNotPublic'),
      [{ text: t('changePhone:ok'), onPress: onDismiss }],
      { cancelable: false },
    ),
  );
  useEffect(() => tell(), []);
  return null;
}
