import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { saveHeldRecord, type GenericRecordRequest } from '@/features/healthRecords/state/heldRecord';
import {
  answerWith,
  ApiResponseClient,
  Endpoints,
  onServerClock,
  usableList,
  withQuery,
} from '@/foundation/api';
import { onceOnly, operation, type Made, type Try } from '@/foundation/request';
import { device } from '@/platform/device';
import type { AppointmentDTO } from '@/records';
import { isMadeBy } from './isMadeBy';
import type { BookAppointmentRequest } from './types';

/** One that was found again comes with the health record of the try that made it. */
type Appointment = AppointmentDTO & Pick<Partial<BookAppointmentRequest>, 'genericData'>;

/** Where the answer is lost, the patient's appointments tell what happened. */
export const bookOnce = onceOnly({
  name: 'booking',
  about: ({ data }) => data.doctorId,
  lasting: true,
  async send({ data, appointmentPayingMethod, promoCode }: BookAppointmentRequest) {
    const url = withQuery(Endpoints.BOOK_APPOINTMENT_URL, {
      isPublic: false,
      clinicId: data.clinic.id,
      appointmentPayingMethod,
      ...(promoCode !== '' && { promoCode, platform: device.platformCode }),
    });
    return answerWith<Appointment>('appointmentId', await ApiResponseClient.postRequestData(url, data));
  },
  async readBack(tries) {
    const all = await ApiResponseClient.getRequestData<AppointmentDTO[]>(
      Endpoints.FETCH_PATIENT_APPOINTMENTS_URL,
    );
    const sent = tries.map(({ request, sentAt }) => ({ request, sentAt: onServerClock(sentAt, all) }));
    for (const appointment of usableList(all.data)) {
      const madeBy = sent.findLast((each) => isMadeBy(appointment, each));
      if (madeBy) return { ...appointment, genericData: madeBy.request.genericData };
    }
  },
});

/** With `unsavedRecord` the booking stands without its health record, which that request sends again. */
export type Booked = Made<AppointmentDTO> & { unsavedRecord?: GenericRecordRequest };

function* bookWithRecord(request: Try<BookAppointmentRequest>): SagaIterator<Booked> {
  const { genericData, ...booked }: Made<Appointment> = yield call(bookOnce.run, request);
  // The try that went through may be that of a wizard which has been left since.
  const record = request.genericData ?? genericData;
  return record
    ? { ...booked, unsavedRecord: yield call(saveHeldRecord, record, booked.appointmentId) }
    : booked;
}

export const bookAppointment = operation({ type: 'BOOK_APPOINTMENT', run: bookWithRecord });
