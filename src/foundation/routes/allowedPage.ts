import { RouteNames } from './RouteNames';
import type { RouteName, RouteParams } from './RouteParams';

type Optional = Record<never, never>;
type NeedsParameters = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? never
    : Optional extends RouteParams[Name]
      ? never
      : Name;
}[RouteName];

/** What must be known before each of these pages can open. */
const NEEDS: Record<NeedsParameters | 'ViewDoctorProfile', 'speciality' | 'record'> = {
  MentalHealthScreen: 'speciality',
  DoctorsListingInstantAppointment: 'speciality',
  ViewDoctorProfile: 'record',
  BookOnlineAppointment: 'record',
  BookClinicAppointment: 'record',
  BookInstantAppointment: 'record',
  StartInstantAppointment: 'record',
  SearchByDoctor: 'record',
  AppointmentGeneric: 'record',
  AppointmentDetails: 'record',
  AppointmentDetailsPatientMoreStack: 'record',
  Encounter: 'record',
  EncounterRejoin: 'record',
  'Encounter-Review': 'record',
  Review: 'record',
  Prescription: 'record',
  AddPrescription: 'record',
  Requisition: 'record',
  'Visit Report': 'record',
  RealTimeChat: 'record',
  MedicalSupport: 'record',
  ExtendChatPayment: 'record',
  EditConditions: 'record',
  EditLabs: 'record',
  EditReports: 'record',
  EditProcedures: 'record',
  EditMedication: 'record',
  EditGeneric: 'record',
  UpdatePrimary: 'record',
  UpdateSubSpecialityScreen: 'record',
  UpdateCertificationsScreen: 'record',
  ViewCalendarItemScreen: 'record',
};

/** For a doctor, these pages show the patient of an appointment, or refer it. So they need to know which. */
const OF_APPOINTMENT_FOR_DOCTORS: readonly RouteName[] = [
  'Records',
  'Conditions',
  'Labs',
  'Medical Reports',
  'Procedures',
  'Medication',
  'GenericRecords',
  'DoctorsListing',
];

const KNOWN: readonly RouteName[] = [
  ...Object.values(RouteNames),
  'Menu',
  'Withdraw',
  'AddConditions',
  'AddLabs',
  'AddReports',
  'AddProcedures',
  'AddGeneric',
];

/** Navigates by a name that is only known at run time. */
export interface PageOpener {
  navigate(name: RouteName, params?: object): void;
}

/**
 * The page to open for a name from outside, in a push, a notification or a banner. Undefined if there is no such
 * page, or if it needs parameters that we lack. Whether this user has the page, the navigators know.
 */
export function allowedPage(
  pageName: unknown,
  isPatient: boolean,
  params?: object,
): [name: RouteName, params?: object] | undefined {
  const page = KNOWN.find((name) => name === pageName);
  if (!page || (!isPatient && OF_APPOINTMENT_FOR_DOCTORS.includes(page))) return undefined;
  const need = (NEEDS as Partial<Record<RouteName, string>>)[page];
  if (need === 'record' || (need === 'speciality' && !(params && 'specialityId' in params))) return undefined;
  // These two lie in a stack of their own, which may not be there yet.
  if (page === 'Availability' || page === 'CalendarNavigator') return ['Calendar', { screen: page }];
  return params ? [page, params] : [page];
}
