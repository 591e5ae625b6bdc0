import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { answered, ApiClient, Endpoints, pathOf, settled, withQuery } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { holdsAllOf, notSignedIn, onceOnly, operation, type Made } from '@/foundation/request';
import type { AvailabilityCheck, DoctorAvailability, DoctorAvailabilityRequest, Usd } from '@/records';
import { readAvailabilities, TOGGLE_ALL } from './doctorCalendar';

/** Thrown when the server does not say that the hours are free. */
export const SLOT_NOT_AVAILABLE = 'Slot Not Available';

const spanKeyOf = ({ startTime, endTime }: Pick<DoctorAvailabilityRequest, 'startTime' | 'endTime'>) =>
  `${startTime} ${endTime}`;

interface Saved {
  reply: unknown;
  /** After a lost answer: the window that we found in the calendar. */
  found?: DoctorAvailability;
}

/** Thrown when an earlier try has opened these hours on other terms. Patients book at the fee of that try. */
export interface OpenOnOtherTerms {
  message: string;
  openAtFee: Usd;
}

export const openAtFee = (failure: unknown) => (failure as Partial<OpenOnOtherTerms> | null)?.openAtFee;

/**
 * After a lost answer we look for the window in the calendar. If it is there, the server would refuse the next try.
 */
const saveOnce = onceOnly<DoctorAvailabilityRequest, Saved>({
  name: 'saveAvailability',
  about: spanKeyOf,
  async send(availability) {
    const { startTime: startDate, endTime: endDate, recursive } = availability;
    const check = await ApiClient.getRequestData<AvailabilityCheck | null>(
      withQuery(Endpoints.CHECK_AVAILABILITY_URL, { startDate, endDate, recursive }),
    );
    if (check === notSignedIn || check?.available !== true) throw SLOT_NOT_AVAILABLE;
    return {
      reply: await answered(
        ApiClient.postRequestData(Endpoints.SAVE_DOCTOR_AVAILABILITY_URL, JSON.stringify(availability)),
      ),
    };
  },
  async readBack([first]) {
    const windows = await readAvailabilities();
    if (windows === notSignedIn) throw UNREADABLE_ANSWER;
    const found = windows.find((window) => spanKeyOf(window) === spanKeyOf(first!.request));
    return found && { reply: found, found };
  },
});

/** Its payload is the JSON text of the window. */
export const saveAvailability = operation({
  type: 'SAVE_DOCTOR_AVAILABILITY',
  names: { toggle: TOGGLE_ALL },
  *run(body: string): SagaIterator<Made<Saved>> {
    const sent: DoctorAvailabilityRequest = JSON.parse(body);
    const saved: Made<Saved> = yield call(saveOnce.run, sent);
    const { fee, timeSlot, recursive, clinic } = sent;
    if (saved.found && !holdsAllOf(saved.found, { fee, timeSlot, recursive, clinic }))
      throw { message: 'Open On Other Terms', openAtFee: saved.found.fee } satisfies OpenOnOtherTerms;
    return saved;
  },
});

export const deleteAvailability = operation({
  type: 'DELETE_DOCTOR_AVAILABILITY',
  names: { toggle: TOGGLE_ALL },
  async run(availabilityId: number) {
    async function isGone() {
      const windows = await readAvailabilities();
      if (windows === notSignedIn) return undefined;
      return windows.every((window) => window.availabilityId !== availabilityId) || undefined;
    }
    const url = Endpoints.DELETE_DOCTOR_AVAILABILITY_URL + pathOf(availabilityId);
    await settled<unknown>(ApiClient.deleteRequest(url), isGone);
    return availabilityId;
  },
});
