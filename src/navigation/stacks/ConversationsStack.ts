import * as CommonScreens from '../screens/CommonScreens';
import * as DoctorScreens from '../screens/DoctorScreens';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const ConversationsStack = createStack([
  { name: 'Conversations', noSwipeBack: true },
  { name: 'RealTimeChat' },
  {
    name: 'ViewDoctorProfile',
    screen: () => CommonScreens.ViewDoctorProfileScreen,
    header: back('titles:DoctorProfile'),
  },
  { name: 'PersonalProfile', header: back('settingsOptiions:personalProfile'), role: 'ROLE_PATIENT' },
  { name: 'ExtendChatPayment', header: back('Menu:checkout'), role: 'ROLE_PATIENT' },
  { name: 'PersonalProfile', header: back('settingsOptiions:personalProfile'), role: 'ROLE_DOCTOR' },
  {
    name: 'AppointmentDetails',
    screen: () => DoctorScreens.AppointmentDetailsScreen,
    header: back('Screen:appointmentDetails'),
    role: 'ROLE_DOCTOR',
  },
]);
