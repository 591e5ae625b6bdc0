import type { AppointmentType, Gender } from './codes';
import type { ClinicId, DoctorId, ServerDateTime, SpecialityId, Usd } from './scalars';

/** The members are sent in this order. Records without a value are sent as `{}`. */
export interface BookAppointmentData {
  clinic: { id?: ClinicId };
  doctor: Record<string, never>;
  doctorId: DoctorId;
  doctorNotes: null;
  /** Null for an appointment by messages only, as are `startTime` and `availabilityId`. */
  endTime: ServerDateTime | null;
  patient: Record<string, never>;
  problemDetails: string;
  startTime: ServerDateTime | null;
  patientMeta: Partial<PatientMeta>;
  /** The doctor's first primary speciality. */
  specialityDTO: { id?: SpecialityId };
  status: 0;
  appointmentType: AppointmentType;
  availabilityId: number | null;
  /** The fee that the patient was shown. The server charges its own figure. */
  fee: Usd;
  videoMode: boolean;
  audioMode: boolean;
  messageMode: boolean;
  chatOnly?: boolean;
}
/** The person for whom a patient books; all members are text. */
export interface PatientMeta {
  firstName: string;
  lastName: string;
  phone: string;
  age: string;
  gender: Gender;
}
export interface PromoCodeValidationResult {
  credit: Usd;
}
