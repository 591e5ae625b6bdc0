import type { HeldGenericHealthRecord } from '@/features/healthRecords/state/heldRecord';
import type {
  AppointmentPayingMethod,
  AppointmentType,
  BookAppointmentData,
  DoctorId,
  ServerDateTime,
} from '@/records';

/** "YYYY-MM-DD" in the phone's own time zone. */
export type Day = string;

export interface SlotWindow {
  doctorId: DoctorId;
  start: ServerDateTime;
  end: ServerDateTime;
}

export interface ModeOfConsultation {
  audio: boolean;
  video: boolean;
  message: boolean;
}

/** All that the patient has chosen or typed in the online wizard. */
export interface Choices {
  modeOfConsultation: ModeOfConsultation;
  selectedDay: Day | null;
  /** Only a wish: the slot is looked up in the newest answer, where it may be gone. Slots can share an id. */
  slotStart: ServerDateTime | null;
  selectedType: AppointmentType | null;
  problemDetails: string;
}

export interface BookAppointmentRequest {
  data: BookAppointmentData;
  /** Saved for the appointment once that exists. */
  genericData?: HeldGenericHealthRecord | null;
  /** Carried, not sent: the paying method says it all. */
  payNow: boolean;
  appointmentPayingMethod: AppointmentPayingMethod;
  /** The accepted code, or "". */
  promoCode: string;
}
