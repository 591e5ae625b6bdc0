import { doctorList } from '@/features/discovery/state/doctorList';
import { requestSlice } from '@/foundation/request';
import { doctorAvailabilities } from './doctorAvailabilities';

export const AppointmentBookingReducer = requestSlice([doctorList, doctorAvailabilities]);
