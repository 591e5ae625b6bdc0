import * as CommonScreens from '../screens/CommonScreens';
import { ConversationsStack } from './ConversationsStack';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const DoctorAppointmentsStack = createStack([
  { name: 'Appointments', header: back('titles:Appointments'), still: true },
  { name: 'AppointmentDetails', header: back('Screen:appointmentDetails'), still: true },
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
]);
