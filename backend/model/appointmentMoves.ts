/**
 * Each step in the life of an appointment, with the payments and notifications that belong to it. These functions
 * don't ask whether the step is allowed: the endpoints and the clock do, before they call them.
 */
import type { AppointmentPayingMethod, NotConductedReason } from '@/records';
import { news, tell, together, type News } from './appointmentNews';
import { isInstant, Payment, Status } from './appointments';
import { payDoctor, refund } from './fees';
import type { Appointment, Doctor, Patient, Person, State } from './State';
import { planPayment, post } from './wallet';

export const PATIENT_DID_NOT_JOIN = 0;

/** The app knows the server's reasons by their exact wording, to translate them: never reword any in this file. */
const NOT_CONDUCTED_BECAUSE = {
  0: "Patient didn't join the call.",
  1: "Doctor didn't join the call.",
  2: 'Some Unexpected Issue Occur',
};
const BY_THE_CLOCK = 'Appointment Cancelled Automatically By The System.';
const NO_WORD_FROM_DOCTOR = 'No response from doctor on appointment conduct confirmation.';

const tellPatient = (state: State, appointment: Appointment, told: News, from?: Person) =>
  tell(state, appointment, told, { from, to: appointment.patient });

/** Refunds the fee, and adds that to the notification. */
const withRefund = (appointment: Appointment, told: News) =>
  refund(appointment) ? together(told, news.refunded(appointment)) : told;

function payDoctorAndTell(state: State, appointment: Appointment, patientCame: boolean) {
  if (!payDoctor(appointment, { patientCame })) return;
  tell(state, appointment, news.doctorPaid(appointment), { to: appointment.doctor });
}

export function approve(state: State, appointment: Appointment) {
  appointment.status = Status.APPROVED;
  if (appointment.modes.chatOnly) appointment.start = appointment.end = Date.now();
  tellPatient(state, appointment, news.approved(appointment), appointment.doctor);
}

export function reject(state: State, appointment: Appointment, reason: string) {
  appointment.status = isInstant(appointment) ? Status.INSTANT_DECLINED : Status.REJECTED;
  appointment.rejectReason = reason;
  tellPatient(state, appointment, withRefund(appointment, news.rejected(appointment)), appointment.doctor);
}

export function refer(state: State, appointment: Appointment, colleagues: Doctor[]) {
  appointment.status = Status.REFERRED;
  const referred = withRefund(appointment, news.referred(appointment, colleagues));
  tellPatient(state, appointment, referred, appointment.doctor);
}

/** Without a `wish` it is the clock that cancels. */
export function cancel(state: State, appointment: Appointment, wish?: { by: Person; reason: string }) {
  const { patient, doctor } = appointment;
  const from = wish?.by;
  appointment.status = Status.CANCELLED;
  appointment.rejectReason = wish
    ? `${from === patient ? 'Patient' : 'Doctor'} cancelled the appointment. Reason provided: ${wish.reason}`
    : BY_THE_CLOCK;
  const toPatient = withRefund(appointment, news.cancelled(appointment));
  if (from !== patient) tellPatient(state, appointment, toPatient, from);
  if (from !== doctor) tell(state, appointment, news.cancelled(appointment), { from, to: doctor });
}

/**
 * Ends the stay of a patient who leaves an instant room (`by`), or whose room closes. The doctor gets no notification:
 * his page of the room shows it.
 */
export function endStay(state: State, appointment: Appointment, by?: Patient) {
  appointment.status = Status.INSTANT_CANCELLED;
  appointment.rejectReason = by ? null : BY_THE_CLOCK;
  const toPatient = withRefund(appointment, news.cancelled(appointment));
  if (!by) tellPatient(state, appointment, toPatient);
}

export function cancelAsUnpaid(state: State, appointment: Appointment) {
  appointment.status = Status.CANCELLED;
  appointment.paymentStatus = Payment.NOT_PAID;
  appointment.rejectReason = BY_THE_CLOCK;
  tellPatient(state, appointment, news.cancelledAsUnpaid(appointment));
  tell(state, appointment, news.cancelled(appointment), { to: appointment.doctor });
}

export function conduct(state: State, appointment: Appointment, by?: Doctor) {
  appointment.status = isInstant(appointment) ? Status.INSTANT_CONDUCTED : Status.CONDUCTED;
  tellPatient(state, appointment, news.conducted(appointment), by);
  payDoctorAndTell(state, appointment, true);
}

interface Absence {
  reason: NotConductedReason | null;
  /** What the doctor typed. Undefined when the clock decides. */
  remark?: string;
}

function sentenceFor({ reason, remark }: Absence) {
  if (reason !== null) return [NOT_CONDUCTED_BECAUSE[reason], remark].filter(Boolean).join(' ');
  return remark === undefined
    ? NO_WORD_FROM_DOCTOR
    : `Doctor Mark Appointment As Not Conducted. Reason provided: ${remark}`;
}

export function markNotConducted(state: State, appointment: Appointment, absence: Absence, by?: Doctor) {
  appointment.status = isInstant(appointment) ? Status.INSTANT_NOT_CONDUCTED : Status.NOT_CONDUCTED;
  appointment.rejectReason = sentenceFor(absence);
  const isPatientsFault = absence.reason === PATIENT_DID_NOT_JOIN;
  const told = news.notConducted(appointment);
  tellPatient(state, appointment, isPatientsFault ? told : withRefund(appointment, told), by);
  if (isPatientsFault) payDoctorAndTell(state, appointment, false);
}

/** Refuses, before any change, when the balance is short. */
export function payFee(state: State, appointment: Appointment, method: AppointmentPayingMethod) {
  const { id, patient, doctor, price } = appointment;
  const payment = planPayment(patient.account, method, price);
  post(patient.account, payment, id);
  appointment.paymentStatus = Payment.PAID;
  appointment.promoPaid = payment.some(({ promo }) => promo);
  tell(state, appointment, news.paidLate(appointment), { from: patient, to: doctor });
}
