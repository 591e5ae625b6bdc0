import type { PatientMeta } from './booking';
import type { AppointmentLabGroup, AppointmentPrescription } from './clinicalNotes';
import type {
  AppointmentPaymentStatus,
  AppointmentStatus,
  AppointmentType,
  BloodGroup,
  BookedStatus,
  DoctorCallStatus,
  Gender,
} from './codes';
import type {
  AccountId,
  AppointmentId,
  ClinicId,
  DoctorId,
  HtmlText,
  PatientId,
  ServerDate,
  ServerDateTime,
  SpecialityId,
  Usd,
} from './scalars';
import type { DoctorSpeciality } from './specialities';

/** The real server leaves members out, so the app relies on the id alone. */
export interface AppointmentDTO {
  appointmentId: AppointmentId;
  patientId?: PatientId | null;
  status?: AppointmentStatus | null;
  paymentStatus?: AppointmentPaymentStatus | null;
  /** If this is 1, the fee counts as paid. */
  commissionCollected?: 0 | 1 | null;
  fee?: Usd | null;
  promoPaid?: boolean | null;
  /** In an appointment by messages only, start and end are both the time of the approval. */
  startTime?: ServerDateTime | null;
  endTime?: ServerDateTime | null;
  createdAt?: ServerDateTime | null;
  /** In minutes. */
  timeSlot?: number | null;
  appointmentType?: AppointmentType | null;
  /** If this is set, the appointment is in a clinic, whatever its status. */
  clinic?: { id: ClinicId; name?: string | null } | null;
  specialityDTO?: { id: SpecialityId; name?: string | null } | null;
  videoMode?: boolean | null;
  audioMode?: boolean | null;
  messageMode?: boolean | null;
  chatOnly?: boolean | null;
  problemDetails?: string | null;
  diagnosis?: HtmlText | null;
  followUpInstructions?: HtmlText | null;
  /** Always null for patients. */
  doctorNotes?: HtmlText | null;
  prescription?: string | null;
  /** An English sentence, then the reason as it was typed. */
  rejectReason?: string | null;
  doctorCallStatus?: DoctorCallStatus | null;
  doctor?: AppointmentDoctor | null;
  patient?: AppointmentPatient | null;
  patientMeta?: Partial<PatientMeta> | null;
  appointmentGeneralMeta?: AppointmentGeneralMeta | null;
  appointmentPrescriptionDTO?: AppointmentPrescription[] | null;
  appointmentLabDTOs?: AppointmentLabGroup[] | null;
}
export interface AppointmentDoctor {
  id: DoctorId;
  firstName?: string | null;
  lastName?: string | null;
  gender?: Gender | null;
  email?: string | null;
  specialities?: DoctorSpeciality[] | null;
  user?: { id: AccountId; imageUrl?: string | null } | null;
}
export interface AppointmentPatient {
  /** Null if the patient is not registered. Then `patientMeta` says who it is. */
  id?: PatientId | null;
  firstName?: string | null;
  lastName?: string | null;
  gender?: Gender | null;
  dateOfBirth?: ServerDate | null;
  bloodGroup?: BloodGroup | null;
  user?: { id: AccountId; imageUrl?: string | null; phoneNumber?: string | null } | null;
}
export interface AppointmentGeneralMeta {
  /** The exchange rate on the day of booking. Use it for this fee, not today's. */
  currencyUsedMeta?: { currentUSDToLYDRate?: number | null } | null;
  /** 1 while the patient's request waits for the doctor. */
  currentChatExtensionRequestStatus?: 1 | null;
  chatChannelUrl?: string | null;
}
/** The filters of a paged list. Patients search by `doctorName`, doctors by `patientName`. */
export interface AppointmentListQuery {
  /** Counted from 0. */
  pageNumber?: number;
  appointmentType?: 'online' | 'clinic';
  appointmentStatus?: BookedStatus;
  specialityID?: SpecialityId;
  doctorName?: string;
  patientName?: string;
}
export interface ProblemDetailsRequest {
  problemDetails: string;
}
export interface ReferRequest {
  doctorIds: DoctorId[];
}
