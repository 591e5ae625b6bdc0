import { accountsGroups, lastingAccountsGroups } from '@/features/accounts/effects/groups';
import { appointmentsGroups } from '@/features/appointments/effects/groups';
import { bookingGroups } from '@/features/booking/effects/groups';
import { calendarGroups } from '@/features/calendar/effects/groups';
import { chatGroups, lastingChatGroups } from '@/features/chat/effects/groups';
import { clinicalNotesGroups } from '@/features/clinicalNotes/effects/groups';
import { clinicsGroups } from '@/features/clinics/effects/groups';
import { discoveryGroups } from '@/features/discovery/effects/groups';
import { encounterGroups } from '@/features/encounter/effects/groups';
import { healthRecordsGroups } from '@/features/healthRecords/effects/groups';
import { homeGroups } from '@/features/home/effects/groups';
import { instantRoomsGroups } from '@/features/instantRooms/effects/groups';
import { notificationsGroups } from '@/features/notifications/effects/groups';
import { profilesGroups } from '@/features/profiles/effects/groups';
import { reviewsGroups } from '@/features/reviews/effects/groups';
import { voiceCallsGroups } from '@/features/voiceCalls/effects/groups';
import { walletGroups } from '@/features/wallet/effects/groups';
import { localizationSaga } from '@/foundation/location';
import type { HandlerGroup } from './runEffects';

/** These live as long as the store: signing in and out, and the language. */
export const lastingGroups: HandlerGroup[] = [...lastingAccountsGroups, ...lastingChatGroups];

/** These belong to one session: at sign-out their runs are dropped and they start afresh. */
export const sessionGroups: HandlerGroup[] = [
  localizationSaga,
  ...accountsGroups,
  ...appointmentsGroups,
  ...bookingGroups,
  ...calendarGroups,
  ...chatGroups,
  ...clinicalNotesGroups,
  ...clinicsGroups,
  ...discoveryGroups,
  ...encounterGroups,
  ...healthRecordsGroups,
  ...homeGroups,
  ...instantRoomsGroups,
  ...notificationsGroups,
  ...profilesGroups,
  ...reviewsGroups,
  ...voiceCallsGroups,
  ...walletGroups,
];
