import type { BloodGroup, DoctorType, Gender, LangKey } from './codes';
import type { AccountId, CountryCode, DoctorId, PatientId, ServerDate, Usd } from './scalars';
import type { DoctorCertification, DoctorSpeciality } from './specialities';

export interface ProfileUser {
  id: AccountId;
  /** Null for an account made by social sign-up: it cannot book yet. */
  phoneNumber: string | null;
  email: string | null;
  imageUrl: string | null;
  langKey: LangKey;
  /** Absent if nothing was ever paid in. */
  balance?: Usd | null;
  promoBalance?: Usd | null;
  settings: { emailNotifications: boolean; smsNotifications: boolean };
}
/** Sent back whole when it is edited: keep members that you do not know. */
export interface PatientProfile {
  id: PatientId;
  firstName: string;
  lastName: string;
  dateOfBirth: ServerDate | null;
  gender: Gender | null;
  bloodGroup: BloodGroup | null;
  /** In centimetres. Null or 0 if it was not given. */
  height: number | null;
  /** In kilograms. Null or 0 if it was not given. */
  weight: number | null;
  bloodDonor: boolean;
  user: ProfileUser;
}
/** Sent back whole when it is edited: keep members that you do not know. */
export interface DoctorProfile {
  id: DoctorId;
  firstName: string;
  lastName: string;
  title: string | null;
  gender: Gender;
  dateOfBirth: ServerDate;
  biography: string | null;
  medicalLicenseNumber: string | null;
  type: DoctorType;
  /** False while the profile is under review. The doctor then has no instant room. */
  public: boolean;
  countryLocated: CountryCode | null;
  /** The share of a fee that the platform keeps, in percent. */
  commissionRate: number;
  specialities?: DoctorSpeciality[] | null;
  certifications?: DoctorCertification[] | null;
  user: ProfileUser;
}
export type Profile = PatientProfile | DoctorProfile;
export interface ImageUploadRequest {
  id: number;
  contentType: 'image/jpeg';
}
export interface ImageUploadAddress {
  presignedUrl: string;
}
