import type { MenuTile } from '@/components/MenuTiles';
import { Text } from '@/components/Text';
import { useTourOnce } from '@/components/Tour';
import { getDoctorType } from '@/features/profiles/state/getDoctorType';
import { BuildConfig } from '@/foundation/config/BuildConfig';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import type { DoctorProfile } from '@/records';
import { DoctorReadyAppointment } from '../components/DoctorReadyAppointment';
import { HomeCarousel } from '../components/HomeCarousel';
import { HomePage } from '../components/HomePage';
import { Identity } from '../components/Identity';
import { UtilityRow } from '../components/UtilityRow';
import type { Home } from '../hooks/useHome';
import { primarySpecialityOf } from '../rules/audience';

interface DoctorHomeProps {
  navigation: Pick<Navigation, 'navigate'>;
  home: Home<DoctorProfile>;
}

export function DoctorHome({ navigation, home }: DoctorHomeProps) {
  useTourOnce('DoctorProfileOverlay');
  const { profile } = home;
  const tiles: MenuTile[] = [
    {
      icon: 'stethoscope',
      text: t('AppointmentsScreen:myAppointment'),
      onPress: () => navigation.navigate('Appointments', { screen: 'Appointments' }),
      tourStep: { name: 'MyAppointments', order: 2, text: t('Overlays:doctorAppointments') },
    },
    {
      icon: 'calendar',
      text: t('Calendar:calendar'),
      onPress: () => navigation.navigate('Calendar'),
      tourStep: { name: 'Calendar', order: 3, text: t('Overlays:doctorCalendar') },
    },
    { icon: 'chat', text: t('Screen:myConversations'), onPress: () => navigation.navigate('Conversations') },
  ];
  if (profile && getDoctorType(profile.type) !== 'Clinic' && BuildConfig.environment !== 'Production') {
    const onPress = () => navigation.navigate('DoctorInstantAppointment');
    tiles.push({ icon: 'video', text: t('profileScreen:instantAppointment'), onPress });
  }

  return (
    <HomePage onRefresh={home.refresh} tiles={tiles}>
      <Identity profile={profile} title={t('appointmentCard:dr')}>
        <Text h4 left>
          {profile && primarySpecialityOf(profile)?.specialityName}
        </Text>
      </Identity>
      <UtilityRow notifyCount={home.notifyCount} navigation={navigation} />
      <HomeCarousel home={home} navigation={navigation} AppointmentCard={DoctorReadyAppointment} />
    </HomePage>
  );
}
