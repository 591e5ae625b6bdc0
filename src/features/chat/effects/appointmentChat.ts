/*
 * Hands `appointmentChatOpening` to the shared `handle`, with no options.
 */
import { handle } from '@/foundation/request';
import { appointmentChatOpening } from '../state/appointmentChat';

export const watchOpenAppointmentChat = () => handle(appointmentChatOpening);
