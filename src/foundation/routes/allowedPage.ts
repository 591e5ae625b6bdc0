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

/** The pages that need parameters, and of what kind. A banner can bring a speciality, but never a record. */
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

/** A doctor needs an appointment for these pages, to see its patient's records or to refer it. */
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

/** The part of `navigation` that opens a page whose name is only known at run time. */
export interface PageOpener {
  navigate(name: RouteName, params?: object): void;
}

/**
 * Turns a page name that comes from outside, in a notification or a banner, into a route to open. Gives
 * nothing for an unknown name, or for a page that needs more parameters than these. Whether this user has the
 * page, only the navigators know.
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
  // Both lie in the calendar's own stack, which may not be mounted yet: opening `Calendar` mounts it.
  if (page === 'Availability' || page === 'CalendarNavigator') return ['Calendar', { screen: page }];
  return params ? [page, params] : [page];
}
