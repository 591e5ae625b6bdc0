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
  /**
   * The start of the slot that the patient has pressed. We look it up in the newest answer, where it may be
   * gone. An id would not do: slots can share one.
   */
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
  /** The health record that the patient has written for the visit. It is saved once the appointment exists. */
  genericData?: HeldGenericHealthRecord | null;
  /** A random name for the wizard that sends this. It shows to which wizard's visit a health record belongs. */
  wizard?: string;
  /** Not sent to the server, which needs only the paying method. */
  payNow: boolean;
  appointmentPayingMethod: AppointmentPayingMethod;
  /** The accepted promotion code, or "". */
  promoCode: string;
  /** Only for a visit by messages: the ids of those that the patient had before it, if they could be read. */
  olderIds?: AppointmentId[];
}
