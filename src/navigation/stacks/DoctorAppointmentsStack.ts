import * as CommonScreens from '../screens/CommonScreens';
import * as DoctorScreens from '../screens/DoctorScreens';
import { ConversationsStack } from './ConversationsStack';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const DoctorAppointmentsStack = createStack([
  {
    name: 'Appointments',
    screen: () => DoctorScreens.AppointmentScreen,
    header: back('titles:Appointments'),
    still: true,
  },
  {
    name: 'AppointmentDetails',
    screen: () => DoctorScreens.AppointmentDetailsScreen,
    header: back('Screen:appointmentDetails'),
    still: true,
  },
  { name: 'Records', header: back('Screen:patientHealthRecords') },
  { name: 'Conditions', header: back('Menu:conditions') },
  { name: 'Labs', header: back('Menu:labs') },
  { name: 'Medical Reports', header: back('Menu:medicalReports') },
  { name: 'Procedures', header: back('Menu:procedures') },
  { name: 'Medication', header: back('Menu:medication') },
  { name: 'GenericRecords', header: back('Menu:generic') },
  { name: 'Encounter', header: { floating: true } },
  { name: 'Conversations', screen: () => ConversationsStack },
  {
    name: 'DoctorsListing',
    screen: () => CommonScreens.DoctorsListingScreen,
    header: back('AppointmentDetails:refer'),
  },
  {
    name: 'ViewDoctorProfile',
    screen: () => CommonScreens.ViewDoctorProfileScreen,
    header: back('titles:DoctorProfile'),
  },
]);
