import type { Clinic } from './clinics';
import type { ClinicSubscription, Gender } from './codes';
import type { AccountId, ClinicId, CountryCode, DoctorId, JsonText, ServerDateTime, Usd } from './scalars';
import type { DoctorCertification, DoctorSpeciality } from './specialities';

export interface DoctorDTO {
  id: DoctorId;
  firstName: string;
  lastName: string;
  title?: string;
  gender: Gender;
  biography: string;
  user: { id: AccountId; imageUrl: string | null };
  specialities: DoctorSpeciality[];
  /** 0: not rated yet, shown as five stars. */
  avgRating: number;
  doctorRatingCount: number;
  yearOfExperience: number;
  countryLocated?: CountryCode;
  /** Added to the fee of every clinic slot. */
  bookingCommission: Usd;
  certifications: Array<Pick<DoctorCertification, 'title' | 'year'>>;
  recentAvailability: JsonText<RecentAvailability>;
  /** In the lists of one clinic's doctors only. */
  clinic?: Clinic;
}
export interface RecentAvailability {
  hasAvailabilityForClinic: boolean;
  /** Exactly 0: the card says "Free". */
  maxFee?: Usd;
  /** May be `{}`. */
  onlineAvailabilities: { minFee?: Usd; availabilities?: AvailabilitySlot[] };
  clinicAvailabilities: ClinicAvailability[];
}
/** Ascending by `startTime`. */
export interface AvailabilitySlot {
  /** The same id as `PatientAvailabilitySlot.availabilityId`. */
  id: number;
  startTime: ServerDateTime;
  endTime: ServerDateTime;
  fee: Usd;
  isSlotFree: boolean;
}
export interface ClinicAvailability {
  clinicId: ClinicId;
  clinicNameEn: string;
  clinicNameAr: string;
  /** Text here, a record in `Clinic`. */
  clinicDescription: JsonText<{ phone: string }>;
  clinicAddress: JsonText<{ city: string; cityAr: string }>;
  minFee: Usd;
  clinicSubscription: ClinicSubscription;
  availabilities: AvailabilitySlot[];
}
export interface PatientAvailabilitySlot {
  /** One bookable slot, not the doctor's whole window. */
  availabilityId: number;
  startDateTime: ServerDateTime;
  endDateTime: ServerDateTime;
  fee: Usd;
  /** The four below: clinic slots only. */
  clinicId?: ClinicId;
  clinicName?: string;
  clinicPhone?: string;
  clinicSubscriptionType?: ClinicSubscription;
}
/** A review as patients read it. */
export interface DoctorReview {
  /** ISO 8601, unlike every other date. */
  date: string;
  comments: string | null;
}
export type MedicalSupportAgent = Pick<DoctorDTO, 'id' | 'firstName' | 'lastName'> & {
  user: { id: AccountId };
};
