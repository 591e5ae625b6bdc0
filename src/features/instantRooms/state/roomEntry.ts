import { actionsOf } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import type { InstantRoomChannel } from '@/records';

/** Takes the patient into a doctor's room, or back into it. Ends when he has a place there or is refused. */
export const roomEntry = actionsOf<InstantPusherData, true>({ type: 'ENTER_INSTANT_ROOM' });

/** While a patient books, the reason for the visit is kept as a draft under this key. */
export const entryDraftKey = (channel: InstantRoomChannel) => `entry to ${channel}`;
