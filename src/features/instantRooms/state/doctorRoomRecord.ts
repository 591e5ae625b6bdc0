import { ApiClient, Endpoints } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { readOperation, requestSlice } from '@/foundation/request';
import type { DoctorInstantRoom } from '@/records';

/** The server's record of the doctor's room. Any member can be missing. A closed room names no channel. */
export type RoomRecord = Partial<DoctorInstantRoom>;

type OpenRoomRecord = RoomRecord & {
  [Member in 'channel_name' | 'roomEndTime']: NonNullable<DoctorInstantRoom[Member]>;
};
export const isStillOpen = (record: RoomRecord | null, now: number): record is OpenRoomRecord =>
  !!record?.channel_name && !!record.roomEndTime && +convertToLocalJSDate(record.roomEndTime) >= now;

export async function readRoomRecord() {
  const record = await ApiClient.getRequestData<RoomRecord>(Endpoints.PUSHER_DOCTOR_DATA_URL);
  if (!record || typeof record === 'string') throw UNREADABLE_ANSWER;
  return record;
}

/** The doctor's own room, as the back end holds it. */
export const doctorRoomRecord = readOperation({
  type: 'PUSHER_DOCTOR_DATA',
  field: 'pusherDoctorData',
  run: readRoomRecord,
});

export const PusherDoctorDataReducer = requestSlice([doctorRoomRecord]);
