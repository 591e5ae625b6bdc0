import { ApiResponseClient, Endpoints, withQuery, type ErrorRecord } from '@/foundation/api';
import { device } from '@/platform/device';
import type { AppointmentDTO, ErrorBody } from '@/records';
import type { BookAppointmentRequest, BookingInDoubt, BookingTry, UnansweredBooking } from '../types';
import { cameOf } from './cameOf';

/** A write answered with 2xx has happened, so no member of its body is counted on. */
export type BookingAnswer = Partial<AppointmentDTO>;

export const isInDoubt = (failure: unknown): failure is BookingInDoubt =>
  Array.isArray((failure as Partial<BookingInDoubt> | null)?.unanswered);

/** A 5xx is no refusal: a gateway may have given up on a server that went on to book. */
const isRefusal = ({ response }: ErrorRecord) => !!response && response.status < 500;

async function post({ data, appointmentPayingMethod, promoCode }: BookAppointmentRequest) {
  const response = await ApiResponseClient.postRequest<BookingAnswer & Partial<ErrorBody>>(
    withQuery(Endpoints.BOOK_APPOINTMENT_URL, {
      isPublic: false,
      clinicId: data.clinic.id,
      appointmentPayingMethod,
      ...(promoCode !== '' && { promoCode, platform: device.platformCode }),
    }),
    data,
  );
  if (response.data.error) throw { message: response.data.error, response } satisfies ErrorRecord;
  return response.data;
}

async function findBooked(unanswered: UnansweredBooking[]) {
  try {
    const appointments = await ApiResponseClient.getRequestData<AppointmentDTO[]>(
      Endpoints.FETCH_PATIENT_APPOINTMENTS_URL,
    );
    return appointments.data.find((appointment) => unanswered.some((sent) => cameOf(appointment, sent)));
  } catch {
    throw { unanswered, checked: false } satisfies BookingInDoubt;
  }
}

/**
 * Books, but never twice. Where the answer is lost, the patient's appointments tell what happened;
 * they are read once more before another try, since a slow server may have booked in the meantime.
 */
export async function bookOnce(bookingTry: BookingTry): Promise<BookingAnswer> {
  let { unanswered = [] } = bookingTry;
  if (bookingTry.data) {
    const earlier = unanswered.length > 0 && (await findBooked(unanswered));
    if (earlier) return earlier;
    const sentAt = Date.now();
    try {
      return await post(bookingTry);
    } catch (failure) {
      if (isRefusal(failure as ErrorRecord)) throw failure;
      unanswered = [...unanswered, { data: bookingTry.data, sentAt }];
    }
  }
  const booked = await findBooked(unanswered);
  if (!booked) throw { unanswered, checked: true } satisfies BookingInDoubt;
  return booked;
}
