/*
 * Builds the patient's home stack, which starts at the profile page and leads to the appointments,
 * the encounter, the chat and the clinical notes. Some screens serve two routes: `MedicalSupport`
 * shows the same chat screen that the conversations use, and both prescription routes show one
 * list. The swipe is off on the profile, encounter, rejoin and review pages.
 */
import { RealTimeChatScreen } from '@/features/chat/screens/RealTimeChatScreen';
import { PrescriptionScreen } from '@/features/clinicalNotes/screens/PrescriptionScreen';
import { VisitReportScreen } from '@/features/clinicalNotes/screens/VisitReportScreen';
import { COLORS } from '@/foundation/theme';
import * as CommonScreens from '../screens/CommonScreens';
import * as PatientScreens from '../screens/PatientScreens';
import { ConversationsStack } from './ConversationsStack';
import { createStack } from './createStack';
import { PatientAppointmentsStack } from './PatientAppointmentsStack';
import { back } from './StackRoute';

export const PatientHomeStack = createStack([
  { name: 'Profile', screen: () => PatientScreens.ProfileScreen, noSwipeBack: true },
  { name: 'Appointments', screen: () => PatientAppointmentsStack },
  {
    name: 'Encounter',
    // White reaches the very top here: a floating header sets `headerTransparent`, and
    // `StackHeader` then paints no background of its own, so the colour in `contentStyle` shows
    // through.
    screen: () => PatientScreens.EncounterScreen,
    header: { backEncounter: true, floating: true },
    noSwipeBack: true,
    page: COLORS.WHITE,
  },
  { name: 'Conversations', screen: () => ConversationsStack },
  { name: 'MedicalSupport', screen: () => RealTimeChatScreen },
  {
    name: 'EncounterRejoin',
    screen: () => CommonScreens.EncounterRejoin,
    header: { title: 'encounterScr:encounterRejoin', floating: true },
    noSwipeBack: true,
  },
  {
    name: 'Encounter-Review',
    // With no `back` flag and no swipe, the table offers no way back from the review. Leaving is
    // up to the page itself or to Android's back button.
    screen: () => PatientScreens.DoctorReviewScreen,
    header: { title: 'encounterScr:appointmentReview' },
    noSwipeBack: true,
  },
  { name: 'Prescription', screen: () => PrescriptionScreen, header: back('AppointmentDetails:prescription') },
  // Patients write no prescriptions: this route shows them the list instead.
  {
    name: 'AddPrescription',
    screen: () => PrescriptionScreen,
    header: back('AppointmentDetails:prescription'),
  },
  {
    name: 'Visit Report',
    screen: () => VisitReportScreen,
    header: back('AppointmentDetails:myPrescriptions'),
  },
]);
