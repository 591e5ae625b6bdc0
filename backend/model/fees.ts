/** Where an appointment's fee goes once it has been paid. `refund` and `payDoctor` say whether any money moved. */
import { isUnpaid, Payment } from './appointments';
import { totalOf } from './money';
import type { Appointment } from './State';
import { LineType, post } from './wallet';

const CHARGES: number[] = [LineType.APPOINTMENT, LineType.BOOKING_COMMISSION];

/** Pays the fee back. The real and the promotional part return to the balance that they came from. */
export function refund(appointment: Appointment) {
  const { id, patient, price } = appointment;
  if (isUnpaid(appointment) || totalOf(price) === 0) return false;
  const fromPromo = patient.account.walletLines
    .filter(({ appointmentId, type, promo }) => appointmentId === id && promo && CHARGES.includes(type))
    .reduce((sum, { amount }) => sum + amount, 0);
  const entries = [
    { type: LineType.REFUND, amount: fromPromo, promo: true },
    { type: LineType.REFUND, amount: totalOf(price) - fromPromo, promo: false },
  ];
  post(
    patient.account,
    entries.filter(({ amount }) => amount > 0),
    id,
  );
  appointment.paymentStatus = Payment.REFUNDED;
  return true;
}

export const doctorsShareOf = ({ doctor, price }: Appointment) =>
  Math.round((price.doctorFee * (100 - doctor.commissionRate)) / 100);

export function payDoctor(appointment: Appointment, { patientCame }: { patientCame: boolean }) {
  const { id, doctor } = appointment;
  if (isUnpaid(appointment)) return false;
  appointment.paymentStatus = Payment.FINALIZED;
  const amount = doctorsShareOf(appointment);
  if (amount === 0) return false;
  const type = patientCame ? LineType.APPOINTMENT_FEE : LineType.PATIENT_NO_SHOW;
  post(doctor.account, [{ type, amount, promo: false }], id);
  return true;
}
