import type {
  AppointmentPayingMethod,
  AppointmentType,
  BookAppointmentData,
  DoctorId,
  ServerDateTime,
  Usd,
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
  /** Only a wish: the slot itself is looked up in the newest answer, where it may be gone. */
  slotId: number | null;
  selectedType: AppointmentType | null;
  problemDetails: string;
}

export interface Balances {
  balance: Usd;
  promoBalance: Usd;
}

/** A booking that was sent, and of which the server never said what became of it. */
export interface UnansweredBooking {
  data: BookAppointmentData;
  /** Milliseconds since the epoch. */
  sentAt: number;
}

export interface BookAppointmentRequest {
  data: BookAppointmentData;
  /** Carried, not sent: the paying method says it all. */
  payNow: boolean;
  appointmentPayingMethod: AppointmentPayingMethod;
  /** The accepted code, or "". */
  promoCode: string;
}

/** Looks for the earlier tries first, and sends the request, if there is one, only when none went through. */
export type BookingTry = (BookAppointmentRequest | { data?: undefined }) & {
  unanswered?: UnansweredBooking[];
};

/** What a booking fails with when it was not plainly refused. */
export interface BookingInDoubt {
  unanswered: UnansweredBooking[];
  /** True: the appointments were read and hold none of these. False: they could not be read. */
  checked: boolean;
}
