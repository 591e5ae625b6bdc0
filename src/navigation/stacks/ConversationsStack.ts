/*
 * Builds the stack of conversation pages, which the home and appointment stacks of patients and
 * doctors mount as one of their own routes. `createStack` keeps the routes without a role and adds
 * those whose role equals the user's, so one table serves both roles. The conversation list comes
 * first and so opens first; it and the chat have no `header` here and draw their own.
 */
import { ConversationsScreen } from '@/features/chat/screens/ConversationsScreen';
import { RealTimeChatScreen } from '@/features/chat/screens/RealTimeChatScreen';
import { DoctorPersonalProfileScreen } from '@/features/profiles/screens/DoctorPersonalProfileScreen';
import { PersonalProfileScreen } from '@/features/profiles/screens/PersonalProfileScreen';
import * as CommonScreens from '../screens/CommonScreens';
import * as DoctorScreens from '../screens/DoctorScreens';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const ConversationsStack = createStack([
  { name: 'Conversations', screen: () => ConversationsScreen, noSwipeBack: true },
  { name: 'RealTimeChat', screen: () => RealTimeChatScreen },
  {
    name: 'ViewDoctorProfile',
    screen: () => CommonScreens.ViewDoctorProfileScreen,
    header: back('titles:DoctorProfile'),
  },
  {
    name: 'PersonalProfile',
    screen: () => PersonalProfileScreen,
    header: back('settingsOptiions:personalProfile'),
    role: 'ROLE_PATIENT',
  },
  {
    name: 'ExtendChatPayment',
    screen: () => CommonScreens.ExtendChatPaymentScreen,
    header: back('Menu:checkout'),
    role: 'ROLE_PATIENT',
  },
  {
    name: 'AppointmentDetails',
    screen: () => DoctorScreens.AppointmentDetailsScreen,
    header: back('Screen:appointmentDetails'),
    role: 'ROLE_DOCTOR',
  },
  // A referral returns to the appointment's details, so both must lie in the same stack.
  {
    name: 'DoctorsListing',
    screen: () => CommonScreens.DoctorsListingScreen,
    header: back('AppointmentDetails:refer'),
    role: 'ROLE_DOCTOR',
  },
  {
    name: 'PersonalProfile',
    // The name is in the table twice. A navigator refuses two screens of one name, but the roles
    // differ, so the filter lets through one at most: this one for a doctor,
    // `PersonalProfileScreen` for a patient.
    screen: () => DoctorPersonalProfileScreen,
    header: back('settingsOptiions:personalProfile'),
    role: 'ROLE_DOCTOR',
  },
]);
