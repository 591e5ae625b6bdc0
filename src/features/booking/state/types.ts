import type { PhoneEntry } from '@/components/PhoneInput';
import type { HeldGenericHealthRecord } from '@/features/healthRecords/state/heldRecord';
import type {
  AppointmentId,
  AppointmentPayingMethod,
  AppointmentType,
  BookAppointmentData,
  ClinicId,
  Gender,
  PatientAvailabilitySlot,
  ServerDateTime,
  Usd,
} from '@/records';

/** "YYYY-MM-DD" in the phone's own time zone. */
export type Day = string;

export interface ModeOfConsultation {
  audio: boolean;
  video: boolean;
  message: boolean;
}

/** Why the patient comes. */
export interface Complaint {
  selectedType: AppointmentType | null;
  problemDetails: string;
}

/** How and when an online visit takes place. */
export interface OnlineTerms {
  modeOfConsultation: ModeOfConsultation;
  selectedDay: Day | null;
  /** Only a wish: the slot is looked up in the newest answer, where it may be gone. Slots can share an id. */
  slotStart: ServerDateTime | null;
}

/** All that the patient has chosen or typed in the online wizard. */
export type Choices = OnlineTerms & Complaint;

export interface ClinicSlot extends PatientAvailabilitySlot {
  clinicId: ClinicId;
  /** Without the doctor's booking commission. */
  fee: Usd;
  clinicNameEn?: string;
  clinicNameAr?: string;
}

/** Somebody without an account for whom a patient books, as typed. */
export interface OtherPerson {
  firstName: string;
  lastName: string;
  phone: PhoneEntry;
  age: string;
  gender: Gender | undefined;
}

export interface BookAppointmentRequest {
  data: BookAppointmentData;
  /** Saved for the appointment once that exists. */
  genericData?: HeldGenericHealthRecord | null;
  /** Names the wizard that sends it: what an earlier one has booked keeps the record written there. */
  wizard?: string;
  /** Carried, not sent: the paying method says it all. */
  payNow: boolean;
  appointmentPayingMethod: AppointmentPayingMethod;
  /** The accepted code, or "". */
  promoCode: string;
  /** For a visit by messages: those that were there before it, where they could be read. */
  olderIds?: AppointmentId[];
}
