/*
 * Builds the doctor's home stack, with the profile page first and so at the bottom.
 * `Appointments`, `Calendar` and `Conversations` mount stacks and get no `header` here, since an
 * outer header would stand above the inner ones. React Navigation offers a `navigate` to the
 * innermost stack first, so `Encounter` opens inside the appointments when asked for there, and in
 * this stack when asked for from the profile.
 */
import { AddPrescriptionScreen } from '@/features/clinicalNotes/screens/AddPrescriptionScreen';
import { PrescriptionScreen } from '@/features/clinicalNotes/screens/PrescriptionScreen';
import { RequisitionScreen } from '@/features/clinicalNotes/screens/RequisitionScreen';
import * as CommonScreens from '../screens/CommonScreens';
import * as DoctorScreens from '../screens/DoctorScreens';
import { CalendarStack } from './CalendarStack';
import { ConversationsStack } from './ConversationsStack';
import { createStack } from './createStack';
import { DoctorAppointmentsStack } from './DoctorAppointmentsStack';
import { back } from './StackRoute';

export const DoctorHomeStack = createStack([
  { name: 'Profile', screen: () => DoctorScreens.ProfileScreen },
  { name: 'Appointments', screen: () => DoctorAppointmentsStack },
  { name: 'Encounter', screen: () => DoctorScreens.EncounterScreen, header: { floating: true } },
  { name: 'Calendar', screen: () => CalendarStack },
  {
    name: 'EncounterRejoin',
    // Built without `back`, so the header gets a title but no `back` flag. As it floats,
    // `isUnderHeader` gives false and the screen has to leave room at its top itself.
    screen: () => CommonScreens.EncounterRejoin,
    header: { title: 'encounterScr:encounterRejoin', floating: true },
  },
  {
    name: 'DoctorInstantAppointment',
    screen: () => DoctorScreens.StartInstantAppointment,
    header: back('profileScreen:instantAppointment'),
  },
  { name: 'Prescription', screen: () => PrescriptionScreen, header: back('AppointmentDetails:prescription') },
  { name: 'Requisition', screen: () => RequisitionScreen },
  {
    name: 'AddPrescription',
    screen: () => AddPrescriptionScreen,
    header: back('AppointmentDetails:addPrescription'),
  },
  { name: 'Conversations', screen: () => ConversationsStack },
]);
