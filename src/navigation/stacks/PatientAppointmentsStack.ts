import { ConversationsStack } from './ConversationsStack';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const PatientAppointmentsStack = createStack([
  { name: 'Appointments', header: back('titles:Appointments') },
  { name: 'AppointmentDetails', header: back('Screen:appointmentDetails'), noSwipeBack: true },
  { name: 'Encounter', header: { backEncounter: true, floating: true } },
  { name: 'Conversations', screen: () => ConversationsStack },
  { name: 'Review', header: { title: 'encounterScr:appointmentReview', floating: true } },
]);
