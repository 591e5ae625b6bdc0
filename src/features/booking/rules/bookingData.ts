import { minOnlineFee, primarySpeciality } from '@/features/discovery/state/doctorRecord';
import type { BookAppointmentData, DoctorDTO, PatientAvailabilitySlot, Usd } from '@/records';
import type { Choices } from '../types';
import { isMessagingOnly } from './steps';

type Slot = PatientAvailabilitySlot | undefined;

/** Nothing while there is no slot to price, or the doctor names no fee for messaging. */
export const feeOf = (doctor: DoctorDTO, choices: Choices, slot: Slot): Usd | undefined =>
  isMessagingOnly(choices.modeOfConsultation) ? minOnlineFee(doctor) : (slot?.fee ?? undefined);

/** The body of an online booking, or null while something that it needs is missing. */
export function bookingData(doctor: DoctorDTO, choices: Choices, chosen: Slot): BookAppointmentData | null {
  const { modeOfConsultation: mode, selectedType, problemDetails } = choices;
  const chatOnly = isMessagingOnly(mode);
  const slot = chatOnly ? undefined : chosen;
  const fee = feeOf(doctor, choices, slot);
  if (fee === undefined || selectedType === null) return null;
  const speciality = primarySpeciality(doctor);
  return {
    clinic: {},
    doctor: {},
    doctorId: doctor.id,
    doctorNotes: null,
    endTime: slot?.endDateTime ?? null,
    patient: {},
    problemDetails,
    startTime: slot?.startDateTime ?? null,
    patientMeta: {},
    specialityDTO: speciality ? { id: speciality.specialityId } : {},
    status: 0,
    appointmentType: selectedType,
    availabilityId: slot?.availabilityId ?? null,
    fee,
    videoMode: mode.video,
    audioMode: mode.audio,
    // Every online appointment comes with a chat.
    messageMode: true,
    chatOnly,
  };
}
