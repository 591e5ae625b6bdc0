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

/** What each of these pages cannot do without. */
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

/** To a doctor these show the patient of an appointment, or refer one, and so need to know it. */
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

/** A navigation by a name that is only known at run time. */
export interface PageOpener {
  navigate(name: RouteName, params?: object): void;
}

/**
 * What a page name from outside, in a push, a notification or a banner, opens: any route that can do with the
 * parameters at hand. Whether this user has it, the navigators know.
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
  // They lie in a stack of their own, which may not stand yet.
  if (page === 'Availability' || page === 'CalendarNavigator') return ['Calendar', { screen: page }];
  return params ? [page, params] : [page];
}
