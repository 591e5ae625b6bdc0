/*
 * Turns an appointment of the model into the record that its parties receive. The call decides the
 * language of names and the host name in picture addresses, so it is handed on to each view used
 * here. `appointmentView` takes the patient's part from `patientView`, which leaves out what
 * doctors should not get, and merges in the notes of the visit.
 */
import type { AppointmentDTO, AppointmentPatient } from '@/records';
import type { Call } from '../http/resource';
import { toDollars, totalOf } from '../model/money';
import type { Appointment, Patient } from '../model/State';
import { MINUTE, toServerTime } from '../model/time';
import { pictureAddress } from './addresses';
import { holdingsView } from './holdingsView';
import { visitNotesView } from './visitNotesView';

/** A patient as doctors see him, without wallet and settings. */
export const patientView = (c: Call, patient: Patient): AppointmentPatient => ({
  id: patient.id,
  ...patient.name[c.var.language],
  gender: patient.gender,
  dateOfBirth: patient.dateOfBirth,
  bloodGroup: patient.bloodGroup,
  user: {
    id: patient.account.id,
    imageUrl: pictureAddress(c, patient.account),
    phoneNumber: patient.account.phoneNumber,
  },
});

/** An appointment as its two parties see it. */
export function appointmentView(c: Call, appointment: Appointment): AppointmentDTO {
  const { language } = c.var;
  const { patient, doctor, clinic, speciality } = appointment;
  // `timeSlot` is the length in minutes: 10:00 to 10:30 is 1,800,000 ms, which gives 30. A missing
  // clinic or speciality is passed on as it is, without an empty record in its place. The
  // commission goes out as 1 or 0, but a waiting extension as 1 or null. The visit notes are
  // spread last, so their fields win where names coincide.
  return {
    appointmentId: appointment.id,
    patientId: patient.id,
    status: appointment.status,
    paymentStatus: appointment.paymentStatus,
    fee: toDollars(totalOf(appointment.price)),
    promoPaid: appointment.promoPaid,
    startTime: toServerTime(appointment.start),
    endTime: toServerTime(appointment.end),
    createdAt: toServerTime(appointment.createdAt),
    timeSlot: (appointment.end - appointment.start) / MINUTE,
    appointmentType: appointment.type,
    clinic: clinic && { id: clinic.id, name: clinic.name[language] },
    specialityDTO: speciality && { id: speciality.id, name: speciality.name[language] },
    ...appointment.modes,
    problemDetails: appointment.problemDetails,
    rejectReason: appointment.rejectReason,
    doctor: {
      id: doctor.id,
      ...doctor.name[language],
      gender: doctor.gender,
      email: doctor.account.email,
      specialities: holdingsView(c, doctor),
      user: { id: doctor.account.id, imageUrl: pictureAddress(c, doctor.account) },
    },
    patient: patientView(c, patient),
    patientMeta: appointment.bookedFor,
    appointmentGeneralMeta: {
      currencyUsedMeta: { currentUSDToLYDRate: appointment.exchangeRate },
      currentChatExtensionRequestStatus: appointment.waitingExtension ? 1 : null,
      chatChannelUrl: appointment.chatChannelUrl ?? null,
    },
    commissionCollected: appointment.commissionCollected ? 1 : 0,
    doctorCallStatus: appointment.callStatus,
    ...visitNotesView(c, appointment),
  };
}
