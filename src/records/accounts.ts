import type { Gender, LangKey, Role } from './codes';
import type { PatientProfile } from './profiles';
import type { AccountId, ServerDate } from './scalars';

export interface LoginRequest {
  /** The phone number in international form, with "+". */
  username: string;
  password: string;
  rememberMe?: boolean;
  version: string;
  platform: 'android' | 'ios';
}
export interface LoginResponse {
  id_token: string;
  /** Social sign-in only. False if the account existed before. */
  register?: boolean;
  /** Social sign-up only. */
  patient?: PatientProfile;
}
/** Payload of `id_token`. */
export interface AccountClaims {
  /** The account id as text. */
  sub: string;
  auth: Role;
  /** Seconds, not milliseconds. */
  exp: number;
  iat: number;
}
export interface SocialLoginRequest {
  /** Google, Facebook: access token. Apple: authorisation code. */
  access_token: string;
  provider: 'google' | 'facebook' | 'apple';
  language: LangKey;
  firstName?: string | null;
  lastName?: string | null;
  appleJwtToken?: string;
  ios?: boolean;
  react?: boolean;
  /** The server spells it so. True creates the account if there is none. */
  foRegistration?: boolean;
  userType?: 'ROLE_PATIENT';
}
export interface RegisterRequest {
  user: {
    password: string;
    phoneNumber: string;
    authority: { value: 'ROLE_PATIENT'; label: 'Patient' };
    authorities: ['ROLE_PATIENT'];
    /** Proof that the phone number is the sender's. */
    phoneAuthToken: string;
    langKey: LangKey;
  };
  firstName: string;
  lastName: string;
  createdBy: string;
  gender: Gender;
  dateOfBirth: ServerDate;
  affiliateCode?: string | null;
}
export interface PreRegisterValidateRequest {
  phoneNumber?: string;
  email?: string;
}
/** Whether a phone number or an email is still free. Only the one that was asked about is present. */
export interface PreRegisterValidateResult {
  phoneNumberUniqueness?: boolean;
  emailUniqueness?: boolean;
}
export interface ChangePasswordRequest {
  newPassword: string;
  oldPassword: string;
  userId: AccountId;
}
export interface ResetPasswordRequest {
  phoneAuthToken: string;
  resetPhoneNumber: string;
  newPassword: string;
}
export interface DeviceRegistration {
  os: 'android' | 'ios';
  token: string;
}
export interface DeviceLogout {
  os: 'android' | 'ios';
  fcmDeviceToken: string | null;
}
