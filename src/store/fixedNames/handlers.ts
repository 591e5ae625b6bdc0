/*
 * Gathers the handlers of ten features into one list, which `sessionHandlers` spreads in last.
 * From there `runEffects` starts them with each session and cancels them at its end, like the
 * other session handlers.
 */
import { unusedAccountsHandlers } from '@/features/accounts/fixedNames/operations';
import { unusedAppointmentsHandlers } from '@/features/appointments/fixedNames/operations';
import { unusedCalendarHandlers } from '@/features/calendar/fixedNames/operations';
import { unusedChatHandlers } from '@/features/chat/fixedNames/operations';
import { unusedDiscoveryHandlers } from '@/features/discovery/fixedNames/operations';
import { unusedEncounterHandlers } from '@/features/encounter/fixedNames/operations';
import { unusedHomeHandlers } from '@/features/home/fixedNames/operations';
import { unusedInstantRoomsHandlers } from '@/features/instantRooms/fixedNames/operations';
import { unusedNotificationsHandlers } from '@/features/notifications/fixedNames/operations';
import { unusedProfilesHandlers } from '@/features/profiles/fixedNames/operations';
import type { Handlers } from '@/foundation/request';

/**
 * The order counts where two handlers take the same action type: `answerBy` starts them in list
 * order, so these come after the app's own session handlers.
 */
export const unusedHandlers: Handlers = [
  ...unusedAccountsHandlers,
  ...unusedAppointmentsHandlers,
  ...unusedCalendarHandlers,
  ...unusedChatHandlers,
  ...unusedDiscoveryHandlers,
  ...unusedEncounterHandlers,
  ...unusedHomeHandlers,
  ...unusedInstantRoomsHandlers,
  ...unusedNotificationsHandlers,
  ...unusedProfilesHandlers,
];
