/** All that one server knows. Times are milliseconds since 1970, money is whole cents. */
import type {
  AccountId,
  AppointmentId,
  AppointmentPaymentStatus,
  AppointmentStatus,
  AppointmentType,
  BloodGroup,
  ClinicId,
  ClinicSubscription,
  CountryCode,
  DoctorCallStatus,
  DoctorId,
  DoctorType,
  Gender,
  LangKey,
  NotificationSubType,
  PatientId,
  PatientMeta,
  ProfileUser,
  PushMessage,
  Recurrence,
  ServerDate,
  SocialAccount,
  SpecialityId,
  TransactionType,
} from '@/records';
import type { InBothLanguages } from '../refusals';
import type * as featureSeeds from '../seeds/featureSeeds';
import type { InstantOrder } from './InstantRoom';
import type { Tokens } from './Tokens';

export type Cents = number;

export type State = CommonState & FeatureState;

export type FeatureState = {
  -readonly [Name in keyof typeof featureSeeds]: ReturnType<(typeof featureSeeds)[Name]>;
};

/** The part of the state that several features use. */
export interface CommonState {
  /** All times in the demo data are counted from it. */
  startedAt: number;
  /** Whether answers hold no more than any server is sure to send. */
  isMeagre: boolean;
  patients: Patient[];
  doctors: Doctor[];
  specialities: Speciality[];
  clinics: Clinic[];
  appointments: Appointment[];
  files: Map<string, StoredFile>;
  sessions: Tokens<Person>;
  /** `sentCodes` and `phoneProofs` stand for phone numbers, `socialTokens` for what a provider knows of a person. */
  sentCodes: Tokens<string>;
  phoneProofs: Tokens<string>;
  socialTokens: Tokens<Omit<SocialAccount, 'token'>>;
  /** The owner of each push token. */
  devices: Map<string, AccountId>;
  pushListeners: Set<{ pushToken: string; send(message: PushMessage): void }>;
  /** What the location service answers; null makes it fail. */
  country: CountryCode | null;
  /** The id of the newest record of any kind. It starts above all ids of the demo data. */
  lastId: number;
}

export const newId = (state: CommonState) => ++state.lastId;

export interface Account {
  id: AccountId;
  phoneNumber: string | null;
  email: string | null;
  /** Null for an account that only signs in through a provider. */
  passwordHash: string | null;
  sessionLife: number;
  langKey: LangKey;
  settings: ProfileUser['settings'];
  country: CountryCode;
  /** Ids in `files`: the picture shown, and one whose upload is not confirmed yet. */
  picture: string | null;
  announcedPicture: string | null;
  balance: Cents;
  promoBalance: Cents;
  walletLines: WalletLine[];
  notifications: Notification[];
}

export interface Name {
  firstName: string;
  lastName: string;
}

export interface Patient {
  role: 'ROLE_PATIENT';
  id: PatientId;
  account: Account;
  name: Record<LangKey, Name>;
  gender: Gender | null;
  dateOfBirth: ServerDate | null;
  bloodGroup: BloodGroup | null;
  height: number | null;
  weight: number | null;
  bloodDonor: boolean;
}

export interface Doctor {
  role: 'ROLE_DOCTOR';
  id: DoctorId;
  account: Account;
  name: Record<LangKey, Name>;
  gender: Gender;
  dateOfBirth: ServerDate;
  title: InBothLanguages | null;
  biography: InBothLanguages;
  medicalLicenseNumber: string | null;
  type: DoctorType;
  public: boolean;
  /** Percent of a fee that the platform keeps. */
  commissionRate: number;
  bookingCommission: Cents;
  /** What messaging costs while no online window names a fee; null for a doctor of clinics only. */
  standingFee: Cents | null;
  holdings: Array<{ id: number; speciality: Speciality; since: number }>;
  certificates: Certificate[];
  windows: Window[];
  rating: { average: number; count: number };
  reviews: Array<{ writtenAt: number; comment: string }>;
}

export interface Certificate {
  id: number;
  title: InBothLanguages;
  year: number;
  /** Ids in `files`: the picture shown, and one whose upload is not confirmed yet. */
  picture: string | null;
  announcedPicture: string | null;
  /** The path of a drawing that shows until a picture is uploaded. */
  artPath?: string;
}

export type Person = Patient | Doctor;

export interface Speciality {
  id: SpecialityId;
  name: InBothLanguages;
  description: InBothLanguages | null;
  parentId: SpecialityId | null;
  iconPath: string;
}

export interface Clinic {
  id: ClinicId;
  name: InBothLanguages;
  city: InBothLanguages;
  phone: string;
  subscription: ClinicSubscription;
  street: InBothLanguages;
  position: { latitude: number; longitude: number } | null;
  picturePath: string | null;
  facilities: Record<'admission' | 'emergency' | 'ambulance' | 'labs', boolean>;
  services: InBothLanguages[];
}

/** Hours that a doctor offers. Where they repeat, `start` and `end` are those of the first time. */
export interface Window {
  id: number;
  start: number;
  end: number;
  recurrence: Recurrence;
  slotLength: number;
  clinic: Clinic | null;
  fee: Cents;
}

export interface Price {
  doctorFee: Cents;
  countrySurcharge: Cents;
  bookingCommission: Cents;
}

export interface Appointment {
  id: AppointmentId;
  patient: Patient;
  doctor: Doctor;
  clinic: Clinic | null;
  speciality: Speciality | null;
  status: AppointmentStatus;
  paymentStatus: AppointmentPaymentStatus;
  price: Price;
  promoPaid: boolean;
  /** Dinars for a dollar on the day of booking. */
  exchangeRate: number;
  start: number;
  end: number;
  createdAt: number;
  type: AppointmentType;
  modes: { videoMode: boolean; audioMode: boolean; messageMode: boolean; chatOnly: boolean };
  problemDetails: string;
  bookedFor: PatientMeta | null;
  rejectReason: string | null;
  callStatus: DoctorCallStatus | null;
  /** The patient has been told that the doctor is in the call. */
  callAnnounced?: true;
  commissionCollected: boolean;
  chatChannelUrl?: string;
  /** When the latest extension of its chat time began. */
  chatExtendedAt?: number;
  /** What the patient has paid for an extension that waits for the doctor. */
  waitingExtension?: { fromReal: Cents; fromPromo: Cents };
  instantOrder?: InstantOrder;
}

export interface WalletLine {
  type: TransactionType;
  amount: Cents;
  promo: boolean;
  appointmentId: AppointmentId | null;
  exchangeRate: number;
  createdAt: number;
}

export interface Notification {
  id: number;
  subType: NotificationSubType | null;
  appointmentId: AppointmentId | null;
  /** For an announcement of the app itself, which is about no appointment. */
  system?: { title: InBothLanguages; pageName?: string; pageLink?: string; picturePath?: string };
  /** Null if no person has caused it, but the clock or the app. */
  senderId: AccountId | null;
  message: InBothLanguages;
  seen: boolean;
  createdAt: number;
}

export interface StoredFile {
  contentType: string;
  uploadBy: number;
  bytes: ArrayBuffer | null;
}
