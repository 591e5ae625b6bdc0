import type { Clinic } from './clinics';
import type { ClinicSubscription, Gender } from './codes';
import type { AccountId, ClinicId, CountryCode, DoctorId, JsonText, ServerDateTime, Usd } from './scalars';
import type { DoctorCertification, DoctorSpeciality } from './specialities';

/** Only the id is sure to be there: the real server leaves out what a doctor has not filled in. */
export interface DoctorDTO {
  id: DoctorId;
  firstName?: string | null;
  lastName?: string | null;
  title?: string | null;
  gender?: Gender | null;
  biography?: string | null;
  user?: { id: AccountId; imageUrl: string | null } | null;
  specialities?: DoctorSpeciality[] | null;
  /** 0 if nobody has rated the doctor yet, which is shown as five stars. */
  avgRating?: number | null;
  doctorRatingCount?: number | null;
  yearOfExperience?: number | null;
  countryLocated?: CountryCode | null;
  /** Added to the fee of every clinic slot. */
  bookingCommission?: Usd | null;
  certifications?: Array<Pick<DoctorCertification, 'title' | 'year'>> | null;
  recentAvailability?: JsonText<RecentAvailability> | null;
  /** Present only in the lists of one clinic's doctors. */
  clinic?: Clinic;
}
export interface RecentAvailability {
  hasAvailabilityForClinic: boolean;
  /** If this is exactly 0, the card says "Free". */
  maxFee?: Usd;
  /** May be `{}`. */
  onlineAvailabilities: { minFee?: Usd; availabilities?: AvailabilitySlot[] };
  clinicAvailabilities: ClinicAvailability[];
}
/** Lists of slots are sorted by `startTime`, the earliest first. */
export interface AvailabilitySlot {
  /** The same id as `PatientAvailabilitySlot.availabilityId`. */
  id: number;
  startTime: ServerDateTime;
  endTime: ServerDateTime;
  /** Without one the slot cannot be booked. */
  fee?: Usd | null;
  isSlotFree: boolean;
}
export interface ClinicAvailability {
  clinicId: ClinicId;
  clinicNameEn?: string | null;
  clinicNameAr?: string | null;
  /** A text here, but a record in `Clinic`. */
  clinicDescription?: JsonText<{ phone: string }> | null;
  clinicAddress?: JsonText<{ city: string; cityAr: string }> | null;
  /** A number, or numeric text. */
  minFee?: Usd | string | null;
  clinicSubscription?: ClinicSubscription;
  availabilities: AvailabilitySlot[];
}
export interface PatientAvailabilitySlot {
  /** Several slots may share it, so a slot is known by its start. */
  availabilityId: number;
  startDateTime: ServerDateTime;
  endDateTime: ServerDateTime;
  /** Without one the slot cannot be booked. */
  fee?: Usd | null;
  /** Only clinic slots have this member and the three below. */
  clinicId?: ClinicId;
  clinicName?: string;
  clinicPhone?: string;
  clinicSubscriptionType?: ClinicSubscription;
}
/** A review as patients read it. */
export interface DoctorReview {
  /** ISO 8601, unlike every other date. */
  date?: string | null;
  comments: string | null;
}
export type MedicalSupportAgent = Pick<DoctorDTO, 'id' | 'firstName' | 'lastName'> & {
  user: { id: AccountId };
};
