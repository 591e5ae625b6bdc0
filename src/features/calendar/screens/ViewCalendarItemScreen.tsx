import { Error } from '@/components/Error';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loading } from '@/components/Loading';
import { useLeavePage } from '@/components/useLeavePage';
import { useDoctorProfile } from '@/features/profiles/shared/useDoctorProfile';
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import type { ScreenProps } from '@/foundation/routes';
import { AvailabilityForm } from './AvailabilityForm';
import { CalendarItemDetails } from './CalendarItemDetails';

export function ViewCalendarItemScreen({ navigation, route }: ScreenProps<'ViewCalendarItemScreen'>) {
  useFullScreen();
  const profile = useDoctorProfile();
  const { item, isNew } = route.params;
  const close = useLeavePage('Calendar');

  if (item && !isNew) {
    return (
      <CalendarItemDetails
        item={item}
        commissionRate={profile.data?.commissionRate}
        onClose={close}
        onView={(appointmentId) =>
          // With `push`, Back leads to the calendar, not to an appointment that was open before.
          navigation.push('Appointments', { screen: 'AppointmentDetails', params: { appointmentId } })
        }
      />
    );
  }
  if (profile.data) return <AvailabilityForm profile={profile.data} onClose={close} />;
  // The form needs the profile, which says whether this doctor works online, in clinics, or both.
  return <GlobalWrapper>{profile.failed ? <Error onRefresh={profile.reload} /> : <Loading />}</GlobalWrapper>;
}
