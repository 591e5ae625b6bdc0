/*
 * Builds the patient's appointments stack: the list, a single appointment, the encounter, the chat
 * and the review. The table names no roles, and `Conversations` mounts a stack that brings its own
 * headers.
 */
import { PatientAppointmentDetailsScreen } from '@/features/appointments/screens/PatientAppointmentDetailsScreen';
import { ReviewScreen } from '@/features/reviews/screens/ReviewScreen';
import * as PatientScreens from '../screens/PatientScreens';
import { ConversationsStack } from './ConversationsStack';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const PatientAppointmentsStack = createStack([
  {
    name: 'Appointments',
    screen: () => PatientScreens.AppointmentsScreen,
    header: back('titles:Appointments'),
  },
  {
    name: 'AppointmentDetails',
    // `noSwipeBack` switches off the gesture alone; the header made by `back` still has its arrow.
    screen: () => PatientAppointmentDetailsScreen,
    header: back('Screen:appointmentDetails'),
    noSwipeBack: true,
  },
  {
    name: 'Encounter',
    screen: () => PatientScreens.EncounterScreen,
    header: { backEncounter: true, floating: true },
  },
  { name: 'Conversations', screen: () => ConversationsStack },
  { name: 'Review', screen: () => ReviewScreen, header: back('encounterScr:appointmentReview') },
]);
