/*
 * Turns a patient's order into a stored, pending appointment. The slotId picks one of two offers,
 * a free slot in the doctor's windows or a deadline for messages, and either one supplies the
 * times, clinic and fee from which the price is built. planCheckout gets that price and may still
 * refuse. Its collect runs after the appointment is stored, because it needs the new id, and the
 * doctor is told last.
 */
import type { AppointmentPayingMethod, ClinicId } from '@/records';
import { Refusal } from '../refusals';
import { news, tell } from './appointmentNews';
import { NOTICE_FOR_PAYING_LATER, Payment, Status } from './appointments';
import { planCheckout } from './checkout';
import { onlineFees } from './doctors';
import { DINARS_PER_DOLLAR, priceOf, totalOf } from './money';
import { freeTimeOf, slotsOf } from './slots';
import { newId, type Appointment, type Doctor, type Patient, type State } from './State';
import { DAY } from './time';
import { PayingMethod } from './wallet';

export interface Order {
  doctor: Doctor;
  /** Null for an appointment by messages only. */
  slotId: number | null;
  clinicId: ClinicId | null;
  method: AppointmentPayingMethod;
  promoCode: string | null;
  details: Pick<Appointment, 'speciality' | 'type' | 'modes' | 'problemDetails' | 'bookedFor'>;
}

const TIME_TO_ANSWER_MESSAGES = DAY;

function slotOffer(state: State, { doctor, slotId, clinicId }: Order) {
  // Windows without a clinic count as null, so an order with clinicId null searches the online
  // windows only. A slot is looked up just among the windows of the ordered clinic, and an id not
  // found there is refused as taken.
  const windows = doctor.windows.filter(({ clinic }) => (clinic?.id ?? null) === clinicId);
  const slot = slotsOf(windows).find(({ id }) => id === slotId);
  if (!slot || !freeTimeOf(state, doctor)(slot)) {
    throw new Refusal('taken', { en: 'This time is no longer available.', ar: 'هذا الموعد لم يعد متاحًا.' });
  }
  const { clinic, fee } = slot.window;
  if (clinic?.subscription === 0) {
    throw new Refusal('wrong_status', {
      en: 'This clinic takes bookings by telephone only.',
      ar: 'الحجز في هذه المصحة عبر الهاتف فقط.',
    });
  }
  return { start: slot.start, end: slot.end, clinic, fee };
}

function messagingOffer(doctor: Doctor) {
  const fees = onlineFees(doctor);
  if (!fees) {
    throw new Refusal('wrong_status', {
      en: 'This doctor does not consult online.',
      ar: 'هذا الطبيب لا يقدم استشارات عن بُعد.',
    });
  }
  // Start and end are both 24 hours from now. That lies within the two days' notice for paying
  // later, so book refuses PayingMethod.LATER for every appointment by messages.
  const deadline = Date.now() + TIME_TO_ANSWER_MESSAGES;
  return { start: deadline, end: deadline, clinic: null, fee: fees.lowest };
}

/**
 * Takes the slot, the promotion code and the fee together or not at all: every refusal comes before the first
 * change. Nothing in here is awaited, so if two patients press at once, the second finds the slot taken.
 */
export function book(state: State, patient: Patient, order: Order): Appointment {
  const { doctor, method } = order;
  const { fee, ...place } = order.slotId === null ? messagingOffer(doctor) : slotOffer(state, order);
  const paysLater = method === PayingMethod.LATER;
  if (paysLater && place.start <= Date.now() + NOTICE_FOR_PAYING_LATER) {
    throw new Refusal('too_late', {
      en: 'An appointment within two days must be paid now.',
      ar: 'يجب دفع قيمة الموعد الآن إذا كان خلال يومين.',
    });
  }
  // The booking commission applies only at a clinic. A fee of 2000 cents with a commission of 100
  // costs a patient from TN 2000 + 200 + 100 = 2300.
  const price = priceOf(fee, patient.account.country, place.clinic ? doctor.bookingCommission : 0);
  const checkout = planCheckout(state, patient, { price, method, promoCode: order.promoCode });

  // A total of 0 is stored as PAID even if the patient chose to pay later, so isUnpaid is false
  // and owesFee never reports a free visit.
  const appointment: Appointment = {
    id: newId(state),
    patient,
    doctor,
    ...place,
    ...order.details,
    status: Status.PENDING,
    paymentStatus: paysLater && totalOf(price) > 0 ? Payment.PENDING : Payment.PAID,
    price,
    promoPaid: checkout.promoPaid,
    exchangeRate: DINARS_PER_DOLLAR,
    createdAt: Date.now(),
    rejectReason: null,
    callStatus: null,
    commissionCollected: false,
  };
  state.appointments.push(appointment);
  checkout.collect(appointment.id);
  tell(state, appointment, news.booked(appointment), { from: patient, to: doctor });
  return appointment;
}
