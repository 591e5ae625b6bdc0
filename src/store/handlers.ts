import { accountsHandlers, lastingAccountsHandlers } from '@/features/accounts/effects/handlers';
import { appointmentsHandlers } from '@/features/appointments/effects/handlers';
import { bookingHandlers } from '@/features/booking/effects/handlers';
import { calendarHandlers } from '@/features/calendar/effects/handlers';
import { chatHandlers, lastingChatHandlers } from '@/features/chat/effects/handlers';
import { clinicalNotesHandlers } from '@/features/clinicalNotes/effects/handlers';
import { clinicsHandlers } from '@/features/clinics/effects/handlers';
import { discoveryHandlers } from '@/features/discovery/effects/handlers';
import { encounterHandlers } from '@/features/encounter/effects/handlers';
import { healthRecordsHandlers } from '@/features/healthRecords/effects/handlers';
import { homeHandlers } from '@/features/home/effects/handlers';
import { instantRoomsHandlers } from '@/features/instantRooms/effects/handlers';
import { notificationsHandlers } from '@/features/notifications/effects/handlers';
import { profilesHandlers } from '@/features/profiles/effects/handlers';
import { reviewsHandlers } from '@/features/reviews/effects/handlers';
import { voiceCallsHandlers } from '@/features/voiceCalls/effects/handlers';
import { walletHandlers } from '@/features/wallet/effects/handlers';
import { locationHandlers } from '@/foundation/location';
import type { Handlers } from '@/foundation/request';
import { unusedHandlers } from './fixedNames/handlers';

/** These live as long as the store: signing in and out, the language, and the chat's own sign-out. */
export const lastingHandlers: Handlers = [...lastingAccountsHandlers, ...lastingChatHandlers];

/** These belong to one session: at sign-out their runs are dropped and they start afresh. */
export const sessionHandlers: Handlers = [
  ...locationHandlers,
  ...accountsHandlers,
  ...appointmentsHandlers,
  ...bookingHandlers,
  ...calendarHandlers,
  ...chatHandlers,
  ...clinicalNotesHandlers,
  ...clinicsHandlers,
  ...discoveryHandlers,
  ...encounterHandlers,
  ...healthRecordsHandlers,
  ...homeHandlers,
  ...instantRoomsHandlers,
  ...notificationsHandlers,
  ...profilesHandlers,
  ...reviewsHandlers,
  ...voiceCallsHandlers,
  ...walletHandlers,
  ...unusedHandlers,
];
