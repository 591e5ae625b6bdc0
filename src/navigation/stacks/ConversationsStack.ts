import * as CommonScreens from '../screens/CommonScreens';
import * as DoctorScreens from '../screens/DoctorScreens';
import * as PatientScreens from '../screens/PatientScreens';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const ConversationsStack = createStack([
  { name: 'Conversations', screen: () => CommonScreens.Conversations, noSwipeBack: true },
  { name: 'RealTimeChat', screen: () => CommonScreens.RealTimeChat },
  {
    name: 'ViewDoctorProfile',
    screen: () => CommonScreens.ViewDoctorProfileScreen,
    header: back('titles:DoctorProfile'),
  },
  {
    name: 'PersonalProfile',
    screen: () => PatientScreens.PersonalProfileScreen,
    header: back('settingsOptiions:personalProfile'),
    role: 'ROLE_PATIENT',
  },
  {
    name: 'ExtendChatPayment',
    screen: () => PatientScreens.ExtendChatPaymentScreen,
    header: back('Menu:checkout'),
    role: 'ROLE_PATIENT',
  },
  {
    name: 'AppointmentDetails',
    screen: () => DoctorScreens.AppointmentDetailsScreen,
    header: back('Screen:appointmentDetails'),
    role: 'ROLE_DOCTOR',
  },
  // In the stack of those details, to which a referral returns.
  {
    name: 'DoctorsListing',
    screen: () => CommonScreens.DoctorsListingScreen,
    header: back('AppointmentDetails:refer'),
    role: 'ROLE_DOCTOR',
  },
  {
    name: 'PersonalProfile',
    screen: () => DoctorScreens.DoctorPersonalProfileScreen,
    header: back('settingsOptiions:personalProfile'),
    role: 'ROLE_DOCTOR',
  },
]);
