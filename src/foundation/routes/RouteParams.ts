import type {
  AppointmentId,
  AppointmentPrescription,
  ClinicAvailability,
  ClinicId,
  ClinicSubscription,
  DoctorCertification,
  DoctorDTO,
  DoctorId,
  DoctorSpeciality,
  InstantDoctor,
  PatientAvailabilitySlot,
  RecordOf,
  SpecialityId,
} from '@/records';
import type { CalendarItem } from './CalendarItem';
import type { InstantPusherData } from './InstantPusherData';
import type { RouteNames } from './RouteNames';

type RecordKind = 'Conditions' | 'Labs' | 'Reports' | 'Procedures' | 'Generic';

export type RouteName =
  | (typeof RouteNames)[keyof typeof RouteNames]
  | 'Patient-Dashboard'
  | 'Doctor-Dashboard'
  | 'Menu'
  | 'Withdraw'
  | 'Review'
  | `Add${RecordKind}`
  | `Edit${RecordKind | 'Medication'}`;

/** For a route that holds a navigator: which of that navigator's own routes to open. */
type Nested = { screen: RouteName; params?: object; initial?: boolean; pop?: boolean } | undefined;

/** Parameters that a screen sets on its own route to change its header. */
export interface HeaderParams {
  headerShown?: boolean;
  /** Already translated. */
  headerTitle?: string;
  isWhite?: boolean;
}

type OfAppointment = { appointmentId: AppointmentId };
/** The pages of health records: a doctor sees those of an appointment's patient, a patient sees their own. */
type OfViewedPatient = OfAppointment | undefined;
type OfSpeciality = { specialityId: SpecialityId; specialityName: string };

interface RoutesWithParams {
  NotAuthStack: Nested;
  'Patient-Dashboard': Nested;
  'Doctor-Dashboard': Nested;
  Account: Nested;
  Home: Nested;
  BookAppointment: Nested;
  MyClinic: Nested;
  SupportStack: Nested;
  More: Nested;
  Appointments: Nested;
  Calendar: Nested;
  Conversations: Nested;

  BookAppointmentOption: HeaderParams | undefined;
  Specialities: { type: 'online' } | undefined;
  DoctorsListing: HeaderParams &
    Partial<OfSpeciality & OfAppointment & { searchByDoctorName: string; filterData: object }>;
  ViewDoctorProfile: {
    profile?: DoctorDTO;
    doctorId?: DoctorId | string;
    clinic?: boolean;
    isRefer?: boolean;
  };
  DoctorFilter: { filterData?: object } | undefined;
  BookOnlineAppointment: HeaderParams & { profile: DoctorDTO };
  SelectTime: { selectdDatesTime?: PatientAvailabilitySlot[] } | undefined;
  Records: OfViewedPatient;
  Conditions: OfViewedPatient;
  Labs: OfViewedPatient;
  'Medical Reports': OfViewedPatient;
  Procedures: OfViewedPatient;
  Medication: OfViewedPatient;
  GenericRecords: OfViewedPatient;
  EditConditions: { params: RecordOf<'patientCondition'> };
  EditLabs: { params: RecordOf<'labs'> };
  EditReports: { params: RecordOf<'medicalReport'> };
  EditProcedures: { params: RecordOf<'procedures'> };
  EditMedication: { params: RecordOf<'medication'> };
  EditGeneric: { params: RecordOf<'patientGenericHealthRecord'> };
  AppointmentGeneric: { params: 'fromBook' };

  UpdatePrimary: { data: DoctorSpeciality };
  UpdateSubSpecialityScreen: { data: DoctorSpeciality };
  UpdateCertificationsScreen: { data: DoctorCertification };

  ViewCalendarItemScreen: { item: CalendarItem | null; isNew: boolean } & HeaderParams;

  AppointmentDetails: OfAppointment;
  AppointmentDetailsPatientMoreStack: OfAppointment;
  Encounter: (OfAppointment & { from?: 'instantAppointment' }) | { backEncounter: true };
  EncounterRejoin: OfAppointment;
  'Encounter-Review': OfAppointment & { doctorId: DoctorId };
  Review: OfAppointment & { doctorId: DoctorId };
  Prescription: OfAppointment;
  AddPrescription: OfAppointment & { item?: AppointmentPrescription };
  Requisition: OfAppointment;
  'Visit Report': OfAppointment;
  ExtendChatPayment: OfAppointment;
  RealTimeChat: { channelUrl: string; isMedicalSupport?: boolean };
  MedicalSupport: { channelUrl: string; isMedicalSupport: true; prevScreen: 'home' };
  MentalHealthScreen: OfSpeciality;
  SpecialitiesInstant: { type: 'instant' } | undefined;
  DoctorsListingInstantAppointment: OfSpeciality;
  BookInstantAppointment: HeaderParams & { doctorSelected: InstantDoctor };
  StartInstantAppointment: HeaderParams & { pusherData: InstantPusherData };
  SearchByDoctor: HeaderParams & {
    type: 'online' | 'clinic' | 'specialityClinic';
    clinicId?: ClinicId;
    clinicName?: string;
    subscriptionType?: ClinicSubscription;
  } & Partial<OfSpeciality>;
  SearchByClinic: HeaderParams | undefined;
  BookClinicAppointment: HeaderParams & {
    profile: DoctorDTO;
    /** The clinics that the search found, with their free slots. */
    recentAvailabilities?: ClinicAvailability[];
    clinicId?: ClinicId;
  };
}

/** One list for all navigators, because any screen may ask for any route by its name. */
export type RouteParams = {
  [Name in RouteName]: Name extends keyof RoutesWithParams ? RoutesWithParams[Name] : undefined;
};
