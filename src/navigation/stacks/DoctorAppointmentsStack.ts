/*
 * Builds the stack in which a doctor goes from the appointments to a single one, to the patient's
 * health records, into the encounter or the chat, or on to a referral. No route has a role, so
 * whoever mounts this stack gets the whole table. The record lists give `back` just a title, so
 * their headers lack the `plus` and add flags that the patient's own stack gives the same screens.
 * `Conversations` is a whole stack inside this one; without a `header` here, its own headers show
 * alone.
 */
import { Records } from '@/features/healthRecords/screens/Records';
import * as recordLists from '@/features/healthRecords/screens/listScreens';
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
  { name: 'Records', screen: () => Records, header: back('Screen:patientHealthRecords') },
  { name: 'Conditions', screen: () => recordLists.Conditions, header: back('Menu:conditions') },
  { name: 'Labs', screen: () => recordLists.Labs, header: back('Menu:labs') },
  { name: 'Medical Reports', screen: () => recordLists.MedicalReports, header: back('Menu:medicalReports') },
  { name: 'Procedures', screen: () => recordLists.Procedures, header: back('Menu:procedures') },
  { name: 'Medication', screen: () => recordLists.Medication, header: back('Menu:medication') },
  { name: 'GenericRecords', screen: () => recordLists.GenericRecords, header: back('Menu:generic') },
  { name: 'Encounter', screen: () => DoctorScreens.EncounterScreen, header: { floating: true } },
  { name: 'Conversations', screen: () => ConversationsStack },
  {
    name: 'DoctorsListing',
    // `returningRouter` searches this stack's own pages, so asking for the `AppointmentDetails`
    // below normally closes this list instead of opening a second copy.
    screen: () => CommonScreens.DoctorsListingScreen,
    header: back('AppointmentDetails:refer'),
  },
  {
    name: 'ViewDoctorProfile',
    screen: () => CommonScreens.ViewDoctorProfileScreen,
    header: back('titles:DoctorProfile'),
  },
]);
