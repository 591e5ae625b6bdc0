import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import {
  heldRecordFor,
  saveHeldRecord,
  type GenericRecordRequest,
  type HeldGenericHealthRecord,
} from '@/features/healthRecords/state/heldRecord';
import { answerWith, ApiResponseClient, Endpoints, usableList, withQuery } from '@/foundation/api';
import { now } from '@/foundation/clock';
import {
  foundOf,
  inTime,
  onceOnly,
  operation,
  type Made,
  type Try,
  type Unanswered,
} from '@/foundation/request';
import { device } from '@/platform/device';
import type { AppointmentDTO, BookAppointmentData } from '@/records';
import { endBookingDraft } from './bookingDraftKey';
import { hasWordsOf, isMadeBy } from './isMadeBy';
import type { BookAppointmentRequest } from './types';

/** If the answer was lost and we found the appointment later, `madeBy` is the request that made it. */
type Appointment = Booked & { madeBy?: BookAppointmentRequest };

async function readAppointments() {
  const answer = await ApiResponseClient.getRequestData<AppointmentDTO[]>(
    Endpoints.FETCH_PATIENT_APPOINTMENTS_URL,
  );
  return usableList(answer.data);
}

/** Books an appointment only once. If the answer is lost, we look for it among the patient's appointments. */
export const bookOnce = onceOnly({
  name: 'booking',
  about: ({ data }) => data.doctorId,
  lasting: true,
  async prepare(request) {
    if (request.data.startTime) return request;
    // A visit by messages has no slot by which we could find it. So we note which of these visits exist before the
    // booking.
    const older = await inTime(readAppointments().catch(() => undefined));
    const byMessages = older?.filter(({ chatOnly }) => chatOnly);
    return { ...request, olderIds: byMessages?.map(({ appointmentId }) => appointmentId) };
  },
  async send({ data, appointmentPayingMethod, promoCode }: BookAppointmentRequest): Promise<Appointment> {
    const url = withQuery(Endpoints.BOOK_APPOINTMENT_URL, {
      isPublic: false,
      clinicId: data.clinic.id,
      appointmentPayingMethod,
      ...(promoCode !== '' && { promoCode, platform: device.platformCode }),
    });
    const answer = await ApiResponseClient.postRequestData(url, data);
    const { startTime, chatOnly, clinic } = data;
    // The answer may say no more than the new appointment's id.
    return {
      startTime,
      chatOnly,
      clinic: clinic.id === undefined ? null : { id: clinic.id },
      ...answerWith<Appointment>('appointmentId', answer),
    };
  },
  async readBack(tries) {
    const all = await readAppointments();
    const made = all.filter((appointment) => tries.some((each) => isMadeBy(appointment, each)));
    const [appointment] = made;
    if (!appointment) return undefined;
    // Several tries may fit the appointment. We take the newest one with the same words, or else the newest.
    const possible = tries.filter((each) => isMadeBy(appointment, each));
    const madeBy =
      possible.findLast(({ request }) => hasWordsOf(appointment, request.data)) ?? possible.at(-1)!;
    // All tries of one wizard were for one visit, so this settles them all, but none of another wizard's.
    const ofThatWizard = tries.filter(({ request }) => request.wizard === madeBy.request.wizard);
    const mayComeTwice = made.length > 1 || mayStillCome(tries, madeBy.request);
    return foundOf({ ...appointment, madeBy: madeBy.request, mayComeTwice }, madeBy, ofThatWizard);
  },
});

export type Booked = Made<AppointmentDTO> & {
  /** Health records that are not stored with the appointment, as requests that the last page offers to send. */
  unsavedRecords?: GenericRecordRequest[];
  /** Another try without an answer may be booked too. Then we ask the patient to cancel the extra visit. */
  mayComeTwice?: boolean;
};

/** For this long after it was sent, a request without an answer may still reach the server. */
const LATEST_MS = 10 * 60_000;

/** Whether both ask for one slot, which is given only once. Visits by messages have none: both can be booked. */
const takeSameSlot = (one: BookAppointmentData, other: BookAppointmentData) =>
  !!one.startTime &&
  one.startTime === other.startTime &&
  one.doctorId === other.doctorId &&
  one.clinic.id === other.clinic.id;

/** Whether one of these unanswered tries can still become a second appointment beside the booked one. */
const mayStillCome = (tries: Unanswered<BookAppointmentRequest>[], booked: BookAppointmentRequest) =>
  tries.some(
    ({ request, sentAt }) =>
      sentAt > now() - LATEST_MS && request !== booked && !takeSameSlot(request.data, booked.data),
  );

function* bookWithRecord(request: Try<BookAppointmentRequest>): SagaIterator<Booked> {
  // We read the unanswered tries before the booking, which settles some of them. Tries with other doctors are
  // included.
  const earlier: Unanswered<BookAppointmentRequest>[] = yield select(bookOnce.triesIn);
  const { madeBy = request, ...booked }: Made<Appointment> = yield call(bookOnce.run, request);
  // If an earlier wizard's booking went through, it gets the health record written there. The last page then offers
  // to add the record written in this wizard.
  const isOther = madeBy.wizard !== request.wizard;
  const own = isOther ? madeBy.genericData : (request.genericData ?? madeBy.genericData);
  const recordFor = (held: HeldGenericHealthRecord) => heldRecordFor(booked.appointmentId, held);
  const unsaved: GenericRecordRequest | undefined = own
    ? yield call(saveHeldRecord, recordFor(own))
    : undefined;
  const offered = isOther && request.genericData ? recordFor(request.genericData) : undefined;
  yield call(endBookingDraft, madeBy.data);
  return {
    ...booked,
    unsavedRecords: [unsaved, offered].filter((record) => record !== undefined),
    mayComeTwice: booked.mayComeTwice || mayStillCome(earlier, madeBy),
  };
}

export const bookAppointment = operation({ type: 'BOOK_APPOINTMENT', run: bookWithRecord });
