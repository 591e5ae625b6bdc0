import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import {
  heldRecordFor,
  saveHeldRecord,
  type GenericRecordRequest,
  type HeldGenericHealthRecord,
} from '@/features/healthRecords/state/heldRecord';
import { answerWith, ApiResponseClient, Endpoints, usableList, withQuery } from '@/foundation/api';
import { stamp } from '@/foundation/clock';
import { foundOf, onceOnly, operation, type Doubt, type Made, type Try } from '@/foundation/request';
import { device } from '@/platform/device';
import type { AppointmentDTO } from '@/records';
import { isMadeBy } from './isMadeBy';
import type { BookAppointmentRequest } from './types';

/** One that was found again comes with the health record of the try that made it. */
type Appointment = AppointmentDTO & Pick<Partial<BookAppointmentRequest>, 'genericData' | 'wizard'>;

/** Where the answer is lost, the patient's appointments tell what happened. */
export const bookOnce = onceOnly({
  name: 'booking',
  about: ({ data }) => data.doctorId,
  lasting: true,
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
    const all = await ApiResponseClient.getRequestData<AppointmentDTO[]>(
      Endpoints.FETCH_PATIENT_APPOINTMENTS_URL,
    );
    for (const appointment of usableList(all.data)) {
      const madeBy = tries.findLast((each) => isMadeBy(appointment, each));
      if (!madeBy) continue;
      const { genericData, wizard } = madeBy.request;
      const ofThatWizard = tries.filter(({ request }) => request.wizard === wizard);
      return foundOf({ ...appointment, genericData, wizard }, madeBy, ofThatWizard);
    }
  },
});

export type Booked = Made<AppointmentDTO> & {
  /** The booking stands without these health records, which such a request sends again. */
  unsavedRecords?: GenericRecordRequest[];
  /** An earlier try by messages may still be booked beside this one: no taken slot stands in its way. */
  mayComeTwice?: boolean;
};

/** So long a request that seemed lost may be on its way. */
const LATEST_MS = 10 * 60_000;
const mayStillCome = (earlier: Doubt<BookAppointmentRequest> | undefined) =>
  !!earlier?.tries.some(({ request, sentAt }) => !request.data.startTime && sentAt > stamp() - LATEST_MS);

function* bookWithRecord(request: Try<BookAppointmentRequest>): SagaIterator<Booked> {
  const earlier: Doubt<BookAppointmentRequest> | undefined = yield select(
    bookOnce.doubtIn,
    request.data.doctorId,
  );
  const { genericData, wizard, ...booked }: Made<Appointment> = yield call(bookOnce.run, request);
  // An appointment that another wizard has made gets the record that was written there. The one written here is offered.
  const isOther = wizard !== undefined && wizard !== request.wizard;
  const own = isOther ? genericData : (request.genericData ?? genericData);
  const recordFor = (held: HeldGenericHealthRecord) => heldRecordFor(booked.appointmentId, held);
  const unsaved: GenericRecordRequest | undefined = own && (yield call(saveHeldRecord, recordFor(own)));
  const offered = isOther && request.genericData ? recordFor(request.genericData) : undefined;
  return {
    ...booked,
    unsavedRecords: [unsaved, offered].filter((record) => record !== undefined),
    mayComeTwice: !booked.byEarlierTry && mayStillCome(earlier),
  };
}

export const bookAppointment = operation({ type: 'BOOK_APPOINTMENT', run: bookWithRecord });
