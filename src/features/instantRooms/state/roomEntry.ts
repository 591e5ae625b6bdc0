import { actionsOf } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';

/** Takes the patient into a room, or back to the stay there. It ends when the place is certain or refused. */
export const roomEntry = actionsOf<InstantPusherData, true>({ type: 'ENTER_INSTANT_ROOM' });
