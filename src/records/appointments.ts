import type { PatientMeta } from './booking';
import type { AppointmentLabGroup, AppointmentPrescription } from './clinicalNotes';
import type {
  AppointmentPaymentStatus,
  AppointmentStatus,
  AppointmentType,
  BloodGroup,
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

export interface AppointmentDTO {
  appointmentId: AppointmentId;
  patientId: PatientId | null;
  doctorId: DoctorId;
  status: AppointmentStatus;
  paymentStatus: AppointmentPaymentStatus;
  /** Anything but 0: the fee counts as paid. */
  commissionCollected: 0 | 1;
  fee: Usd;
  promoPaid: boolean;
  /** Messaging only: start and end are the same, the time of the approval. */
  startTime: ServerDateTime;
  endTime: ServerDateTime;
  createdAt?: ServerDateTime | null;
  /** Minutes. */
  timeSlot: number;
  appointmentType: AppointmentType;
  /** Set: a clinic appointment, whatever its status. */
  clinic: { id: ClinicId; name: string } | null;
  specialityDTO: { id: SpecialityId; name: string } | null;
  videoMode: boolean;
  audioMode: boolean;
  messageMode: boolean;
  chatOnly: boolean;
  problemDetails?: string | null;
  diagnosis: HtmlText | null;
  followUpInstructions: HtmlText | null;
  /** Always null for patients. */
  doctorNotes: HtmlText | null;
  prescription: string | null;
  /** English sentence, then the typed reason. */
  rejectReason: string | null;
  doctorCallStatus: DoctorCallStatus | null;
  doctor: AppointmentDoctor;
  patient: AppointmentPatient;
  patientMeta: PatientMeta | null;
  appointmentGeneralMeta: AppointmentGeneralMeta;
  appointmentPrescriptionDTO: AppointmentPrescription[];
  appointmentLabDTOs: AppointmentLabGroup[];
}
export interface AppointmentDoctor {
  id: DoctorId;
  firstName?: string | null;
  lastName?: string | null;
  gender: Gender;
  email: string | null;
  specialities?: DoctorSpeciality[] | null;
  user: { id: AccountId; imageUrl: string | null };
}
export interface AppointmentPatient {
  /** Null: nobody registered stands behind it; read `patientMeta`. */
  id: PatientId | null;
  firstName?: string | null;
  lastName?: string | null;
  gender: Gender | null;
  dateOfBirth: ServerDate | null;
  bloodGroup: BloodGroup | null;
  user: { id: AccountId; imageUrl: string | null; phoneNumber: string | null } | null;
}
export interface AppointmentGeneralMeta {
  /** The rate on the day of booking: use it for this fee, not today's. */
  currencyUsedMeta: { currentUSDToLYDRate: number };
  /** 1 while the patient's request waits for the doctor. */
  currentChatExtensionRequestStatus: 1 | null;
  chatChannelUrl: string | null;
}
export interface ProblemDetailsRequest {
  problemDetails: string;
}
export interface ReferRequest {
  doctorIds: DoctorId[];
}
