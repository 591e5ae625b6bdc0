import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { ClinicAppointment } from './ClinicAppointment';

export const ClinicAppointmentScreen = ({ navigation }: ScreenProps<'clinicAppointment'>) => (
  <GlobalWrapper scroll>
    <ClinicAppointment navigation={navigation} />
  </GlobalWrapper>
);
