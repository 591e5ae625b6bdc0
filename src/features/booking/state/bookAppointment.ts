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

/** One that was found again comes with the try that made it. */
type Appointment = Booked & { madeBy?: BookAppointmentRequest };

async function readAppointments() {
  const answer = await ApiResponseClient.getRequestData<AppointmentDTO[]>(
    Endpoints.FETCH_PATIENT_APPOINTMENTS_URL,
  );
  return usableList(answer.data);
}

/** Where the answer is lost, the patient's appointments tell what happened. */
export const bookOnce = onceOnly({
  name: 'booking',
  about: ({ data }) => data.doctorId,
  lasting: true,
  async prepare(request) {
    if (request.data.startTime) return request;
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
    const possible = tries.filter((each) => isMadeBy(appointment, each));
    const madeBy =
      possible.findLast(({ request }) => hasWordsOf(appointment, request.data)) ?? possible.at(-1)!;
    const ofThatWizard = tries.filter(({ request }) => request.wizard === madeBy.request.wizard);
    const mayComeTwice = made.length > 1 || mayStillCome(tries, madeBy.request);
    return foundOf({ ...appointment, madeBy: madeBy.request, mayComeTwice }, madeBy, ofThatWizard);
  },
});

export type Booked = Made<AppointmentDTO> & {
  /** The booking stands without these health records, which such a request sends again. */
  unsavedRecords?: GenericRecordRequest[];
  /** Another try, for another time or doctor, may be booked beside this one. */
  mayComeTwice?: boolean;
};

/** So long a request that seemed lost may be on its way. */
const LATEST_MS = 10 * 60_000;

/** By messages there is no slot to take. */
const isSameSlot = (one: BookAppointmentData, other: BookAppointmentData) =>
  !!one.startTime &&
  one.startTime === other.startTime &&
  one.doctorId === other.doctorId &&
  one.clinic.id === other.clinic.id;

const mayStillCome = (tries: Unanswered<BookAppointmentRequest>[], booked: BookAppointmentRequest) =>
  tries.some(
    ({ request, sentAt }) =>
      sentAt > now() - LATEST_MS && request !== booked && !isSameSlot(request.data, booked.data),
  );

function* bookWithRecord(request: Try<BookAppointmentRequest>): SagaIterator<Booked> {
  const earlier: Unanswered<BookAppointmentRequest>[] = yield select(bookOnce.triesIn);
  const { madeBy = request, ...booked }: Made<Appointment> = yield call(bookOnce.run, request);
  // An appointment that another wizard has made gets the record that was written there. The one written here is offered.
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
