import { newRoom } from '../model/instantRooms';
import type { InstantRooms } from '../model/InstantRoom';
import { toCents } from '../model/money';
import type { CommonState } from '../model/State';
import { HOUR } from '../model/time';
import { byId } from './byId';
import { HANA, LEILA } from './doctorTable';

/** Two open rooms, so that patients find one from the start. Unless a test plays the doctor, nobody calls them in. */
export const seedInstantRooms = ({ startedAt, doctors }: CommonState): InstantRooms => ({
  open: [
    newRoom({ doctor: byId(doctors, LEILA), fee: 0, end: startedAt + 8 * HOUR }),
    newRoom({ doctor: byId(doctors, HANA), fee: toCents(15), end: startedAt + 8 * HOUR }),
  ],
  listeners: new Set(),
});
