import { minOnlineFee, primarySpeciality } from '@/features/discovery/state/doctorRecord';
import type { BookAppointmentData, DoctorDTO, PatientAvailabilitySlot, PatientMeta, Usd } from '@/records';
import type { Choices, ClinicSlot, Complaint } from '../state/types';
import { isMessagingOnly } from './steps';

type Slot = PatientAvailabilitySlot | undefined;

/** Undefined while no slot is chosen, or if the doctor names no fee for messages. */
export const feeOf = (doctor: DoctorDTO, choices: Choices, slot: Slot): Usd | undefined =>
  isMessagingOnly(choices.modeOfConsultation) ? minOnlineFee(doctor) : (slot?.fee ?? undefined);

/** The part that all bookings share, or null while something that it needs is missing. */
function commonData(
  doctor: DoctorDTO,
  complaint: Complaint,
  slot: Slot,
  fee: Usd | undefined,
): BookAppointmentData | null {
  if (fee === undefined || complaint.selectedType === null) return null;
  const speciality = primarySpeciality(doctor);
  return {
    clinic: {},
    doctor: {},
    doctorId: doctor.id,
    doctorNotes: null,
    endTime: slot?.endDateTime ?? null,
    patient: {},
    problemDetails: complaint.problemDetails,
    startTime: slot?.startDateTime ?? null,
    patientMeta: {},
    specialityDTO: speciality ? { id: speciality.specialityId } : {},
    status: 0,
    appointmentType: complaint.selectedType,
    availabilityId: slot?.availabilityId ?? null,
    fee,
    videoMode: false,
    audioMode: false,
    messageMode: false,
  };
}

/** The body of an online booking. */
export function bookingData(doctor: DoctorDTO, choices: Choices, chosen: Slot): BookAppointmentData | null {
  const mode = choices.modeOfConsultation;
  const chatOnly = isMessagingOnly(mode);
  const slot = chatOnly ? undefined : chosen;
  const data = commonData(doctor, choices, slot, feeOf(doctor, choices, slot));
  // Every online appointment comes with a chat.
  return data && { ...data, videoMode: mode.video, audioMode: mode.audio, messageMode: true, chatOnly };
}

/** The body of a booking at a clinic. Its fee is the slot's alone: the server adds the commission. */
export function clinicBookingData(
  doctor: DoctorDTO,
  complaint: Complaint,
  slot: ClinicSlot | undefined,
  patientMeta: Partial<PatientMeta>,
): BookAppointmentData | null {
  const data = commonData(doctor, complaint, slot, slot?.fee);
  return data && { ...data, clinic: { id: slot?.clinicId }, patientMeta };
}
