/** The patient's own screens; guests browse some of them too. */
export { BookOnlineAppointmentScreen } from '@/features/booking/screens/BookOnlineAppointmentScreen';
export { DoctorFilterScreen } from '@/features/discovery/screens/DoctorFilterScreen';
export { MoreScreen } from '@/features/home/screens/MoreScreen';
export { SelectTimeScreen } from '@/features/booking/screens/SelectTimeScreen';
export { SpecialitiesScreen } from '@/features/discovery/screens/SpecialitiesScreen';
