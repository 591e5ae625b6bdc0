import { actionsOf } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import type { InstantRoomChannel } from '@/records';

/** Takes the patient into a room, or back to the stay there. It ends when the place is certain or refused. */
export const roomEntry = actionsOf<InstantPusherData, true>({ type: 'ENTER_INSTANT_ROOM' });

/** The key of the complaint that a patient writes while booking, before the first entry. */
export const entryDraftKey = (channel: InstantRoomChannel) => `entry to ${channel}`;
