import type { MenuTile } from '@/components/MenuTiles';
import { useTourOnce } from '@/components/Tour';
import { RejoinOffer } from '@/features/instantRooms/shared/RejoinOffer';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import type { PatientProfile } from '@/records';
import { BloodDonorBox } from '../components/BloodDonorBox';
import { HomeCarousel } from '../components/HomeCarousel';
import { HomePage } from '../components/HomePage';
import { Identity } from '../components/Identity';
import { ReadyAppointment } from '../components/ReadyAppointment';
import { Traits } from '../components/Traits';
import { UtilityRow } from '../components/UtilityRow';
import type { BloodDonor } from '../hooks/useBloodDonor';
import type { Home } from '../hooks/useHome';

interface ProfileProps {
  navigation: Pick<Navigation, 'navigate'>;
  home: Home<PatientProfile>;
  bloodDonor: BloodDonor;
  medicalSupport: { open: () => void; busy: boolean };
}

/** The patient's home page. */
export function Profile({ navigation, home, bloodDonor, medicalSupport }: ProfileProps) {
  useTourOnce('PatientProfileOverlay');
  const tiles: MenuTile[] = [
    {
      icon: 'stethoscope',
      text: t('profileScreen:appointments'),
      onPress: () => navigation.navigate('Appointments', { screen: 'Appointments' }),
      tourStep: { name: 'MyAppointments', order: 2, text: t('Overlays:patientAppointments') },
    },
    {
      icon: 'doctor',
      text: t('Screen:medicalSupport'),
      onPress: medicalSupport.open,
      loading: medicalSupport.busy,
    },
    {
      icon: 'heartPulse',
      text: t('Menu:health'),
      onPress: () => navigation.navigate('Records'),
      tourStep: { name: 'Calendar', order: 3, text: t('Overlays:patientRecords') },
    },
    { icon: 'chat', text: t('Screen:myConversations'), onPress: () => navigation.navigate('Conversations') },
  ];

  return (
    <HomePage onRefresh={home.refresh} tiles={tiles}>
      <Identity profile={home.profile}>
        <Traits patient={home.profile} />
      </Identity>
      <RejoinOffer />
      <UtilityRow notifyCount={home.notifyCount} navigation={navigation}>
        <BloodDonorBox {...bloodDonor} isDonor={bloodDonor.isDonor ?? home.profile?.bloodDonor} />
      </UtilityRow>
      <HomeCarousel home={home} navigation={navigation} AppointmentCard={ReadyAppointment} />
    </HomePage>
  );
}
