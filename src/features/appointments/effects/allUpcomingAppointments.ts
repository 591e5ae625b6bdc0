import { handleLatest } from '@/foundation/request';
import { allUpcomingAppointments } from '../state/allUpcomingAppointments';

export const patientUpcomingAppointmentsSaga = () => handleLatest(allUpcomingAppointments);
