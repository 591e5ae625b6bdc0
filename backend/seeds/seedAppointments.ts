/*
 * Turns a table of short rows into full appointments placed around the moment of the start, so
 * that the demo has past, running and coming ones whenever it runs. A row gives its offset from
 * now, the two people, the status and the payment; `seedAppointments` looks the people up, works
 * out the price and fills in defaults, which the row's extras may replace. Patients and doctors
 * must therefore be seeded first, and `byId` stops the start if one is missing.
 */
import type { AppointmentPaymentStatus, AppointmentStatus, DoctorId, PatientId } from '@/records';
import { Payment, Status } from '../model/appointments';
import { DINARS_PER_DOLLAR, priceOf } from '../model/money';
import type { Appointment, Doctor, Patient } from '../model/State';
import { DAY, HOUR, MINUTE } from '../model/time';
import { byId } from './byId';
import { clinics } from './clinics';
import { HANA, LEILA, MUSTAFA, NADIA, OMAR, SAMIR, TARIQ } from './doctorTable';
import { AMAL, HUDA, YOUSEF } from './seedPatients';

interface Extras extends Partial<Pick<Appointment, 'clinic' | 'modes' | 'bookedFor' | 'rejectReason'>> {
  length?: number;
}
/**
 * `fromNow` is in the same unit as `MINUTE`, `HOUR` and `DAY`; a negative value puts the start in
 * the past.
 */
type Row = [
  id: number,
  fromNow: number,
  patient: PatientId,
  doctor: DoctorId,
  status: AppointmentStatus,
  payment: AppointmentPaymentStatus,
  extras?: Extras,
];

const { PENDING, APPROVED, REJECTED, CANCELLED, REFERRED, CONDUCTED, NOT_CONDUCTED, INSTANT_APPROVED } =
  Status;
const { PENDING: UNPAID, PAID, REFUNDED, FINALIZED, EXTENSION_PAID } = Payment;

const BY_VIDEO = { videoMode: true, audioMode: false, messageMode: true, chatOnly: false };
/**
 * With length 0 the appointment ends at the moment it starts.
 */
const MESSAGING_ONLY: Extras = { length: 0, modes: { ...BY_VIDEO, videoMode: false, chatOnly: true } };
const FOR_HER_MOTHER: Extras = {
  clinic: byId(clinics, 2),
  bookedFor: { firstName: 'Zeinab', lastName: 'Ben Salem', phone: '+218910000006', age: '67', gender: 'F' },
};
const cancelled = (reason: string): Extras => ({
  rejectReason: `Patient cancelled the appointment. Reason provided: ${reason}`,
});

/**
 * The first visit is the most recent and ids rise as the dates go back: `pastVisits(12, 1016, 30 *
 * DAY)` gives 1016, 30 days ago, up to 1027, 360 days ago. The ids must not run into other rows;
 * 1030 is the next one taken.
 */
const pastVisits = (length: number, firstId: number, apart: number) =>
  Array.from({ length }, (_, n): Row => [firstId + n, -(n + 1) * apart, AMAL, OMAR, CONDUCTED, FINALIZED]);

const ROWS: Row[] = [
  [1001, -5 * MINUTE, AMAL, OMAR, APPROVED, PAID, { length: 2 * HOUR }],
  [1002, 8 * MINUTE, AMAL, TARIQ, APPROVED, UNPAID],
  [1003, 9 * MINUTE, AMAL, OMAR, APPROVED, PAID, { clinic: byId(clinics, 1) }],
  [1004, 3 * HOUR, AMAL, OMAR, APPROVED, PAID],
  [1005, 4 * DAY, AMAL, OMAR, PENDING, UNPAID],
  [1006, DAY, AMAL, MUSTAFA, APPROVED, PAID, FOR_HER_MOTHER],
  [1007, -2 * HOUR, AMAL, LEILA, APPROVED, PAID, MESSAGING_ONLY],
  [1008, -20 * MINUTE, AMAL, NADIA, INSTANT_APPROVED, PAID],
  [1009, DAY, AMAL, SAMIR, APPROVED, PAID],
  [1010, -DAY, AMAL, OMAR, CONDUCTED, FINALIZED],
  [1011, -5 * DAY, AMAL, HANA, CONDUCTED, FINALIZED],
  [1012, -2 * DAY, AMAL, TARIQ, CANCELLED, REFUNDED, cancelled('I feel better.')],
  [1013, -3 * DAY, AMAL, OMAR, REJECTED, REFUNDED, { rejectReason: 'Please see a dermatologist first.' }],
  [1014, -6 * DAY, AMAL, OMAR, REFERRED, REFUNDED],
  [1015, -8 * DAY, AMAL, NADIA, NOT_CONDUCTED, REFUNDED, { rejectReason: "Doctor didn't join the call." }],
  ...pastVisits(12, 1016, 30 * DAY),
  [1030, 2 * DAY, YOUSEF, OMAR, PENDING, PAID],
  [1031, -4 * DAY, YOUSEF, OMAR, CONDUCTED, EXTENSION_PAID],
  [1032, -7 * DAY, HUDA, OMAR, CONDUCTED, FINALIZED],
  [1033, -7 * DAY, YOUSEF, HANA, CONDUCTED, FINALIZED],
  [1034, 5 * DAY, HUDA, OMAR, CANCELLED, REFUNDED, cancelled('I will be travelling.')],
];

/**
 * Chosen by doctor alone, so all appointments with one doctor share a text.
 */
const PROBLEMS: Record<DoctorId, string> = {
  [OMAR]: 'My heart races when I climb the stairs.',
  [HANA]: 'I have slept badly for weeks.',
  [TARIQ]: 'My son has had a cough for three days.',
  [LEILA]: 'An itching rash on both hands.',
  [MUSTAFA]: 'Pain in the right knee when walking.',
  [NADIA]: 'A question about my test results.',
  [SAMIR]: 'A headache every afternoon.',
};

/**
 * The extra visits get ids from 2001, clear of the fixed rows, and lie two days apart.
 */
export const seedAppointments = (now: number, patients: Patient[], doctors: Doctor[], extra: number) =>
  [...ROWS, ...pastVisits(extra, 2001, 2 * DAY)].map(
    ([id, fromNow, patientId, doctorId, status, paymentStatus, extras = {}]): Appointment => {
      // `length` is taken out because an appointment stores an end instead, and `clinic` because
      // the price needs it. What stays in `rest` are true fields of an appointment.
      const { length = 30 * MINUTE, clinic = null, ...rest } = extras;
      const patient = byId(patients, patientId);
      const doctor = byId(doctors, doctorId);
      // Clinics are compared as objects, and null matches a window without a clinic. With no
      // matching window the standing fee applies, then 0. The `??` keeps a fee of 0, where `||`
      // would pass over it.
      const fee = doctor.windows.find((window) => window.clinic === clinic)?.fee ?? doctor.standingFee ?? 0;
      const start = now + fromNow;
      // `rest` is spread last so that a row's modes, `bookedFor` or `rejectReason` win over the
      // defaults above it. The booking commission enters the price only at a clinic. A coming
      // appointment counts as created an hour ago, a past one two days before its start.
      return {
        id,
        patient,
        doctor,
        clinic,
        speciality: doctor.holdings[0]?.speciality ?? null,
        status,
        paymentStatus,
        price: priceOf(fee, patient.account.country, clinic ? doctor.bookingCommission : 0),
        promoPaid: false,
        exchangeRate: DINARS_PER_DOLLAR,
        start,
        end: start + length,
        createdAt: fromNow > 0 ? now - HOUR : start - 2 * DAY,
        type: 1,
        modes: BY_VIDEO,
        problemDetails: PROBLEMS[doctorId] ?? '',
        bookedFor: null,
        rejectReason: null,
        callStatus: null,
        commissionCollected: false,
        ...rest,
      };
    },
  );
