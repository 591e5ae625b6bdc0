/*
 * Checks that slimming a doctor's summary drops surplus slots but leaves the fees readable by the
 * functions that screens use on the full record.
 */
import dayjs from 'dayjs';
import { convertToUTC } from '@/foundation/format/dates';
import type { DoctorDTO } from '@/records';
import { consultsForFree, minOnlineFee, onlineSlots } from './doctorRecord';
import { slimmedForList } from './slimmedForList';

/** A slot whose id is its hour, counted from the phone's next midnight. */
const slotAt = (id: number, isSlotFree = true) => ({
  id,
  isSlotFree,
  fee: 0,
  startTime: convertToUTC(dayjs().startOf('day').add(1, 'day').hour(id).toDate()),
});

// Hour -30 is past and 19 is taken. Hours 20 to 23 fall on one day, so 23 is the fourth and goes;
// 24 and 25 belong to the next day and 50 to the one after.
test.each([
  [
    'the first free slots of each local day',
    [slotAt(-30), slotAt(19, false), ...[20, 21, 22, 23, 24, 25, 50].map((hour) => slotAt(hour))],
    [20, 21, 22, 24, 25, 50],
  ],
  ['one slot when all are taken', [slotAt(9, false), slotAt(10, false)], [9]],
])('a listed doctor keeps the fees and %s', (_, availabilities, kept) => {
  const summary = { maxFee: 0, onlineAvailabilities: { minFee: 0, availabilities } };
  const doctor = slimmedForList({ recentAvailability: JSON.stringify(summary) } as DoctorDTO);
  expect(onlineSlots(doctor).map(({ id }) => id)).toEqual(kept);
  expect([minOnlineFee(doctor), consultsForFree(doctor)]).toEqual([0, true]);
});
