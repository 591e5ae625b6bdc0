/**
 * How each route is opened and left. Two tests walk over all routes by this table, one in the
 * browser and one on the simulated phones, so it must not depend on either.
 */
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { RouteName } from '@/foundation/routes';
import { roomBooking } from './roomBooking';

export type Visitor = 'guest' | 'patient' | 'doctor';

interface Visit {
  params?: object;
  /** Parameters that are whole records. For each it says the address at which the visitor can read the record. */
  records?: Record<string, string>;
  /** The buttons to press in turn, or the system's own way back where the page offers none. */
  leaveBy?: TranslationKey[] | 'systemBack';
}

/** What the row says for one visitor wins over the rest of it. */
type Row = Visit & Partial<Record<Visitor, Visit>>;

const ofViewedPatient: Row = { doctor: { params: { appointmentId: 1001 } } };
/** The record that an edit page opens with. A server may leave out all of it but the id. */
const ofBareRecord: Row = { params: { params: { id: 1 } } };

/** A route without a row takes no parameters and is left by its back arrow. A feature adds its rows under its heading. */
const routeTable: Partial<Record<RouteName, Row>> = {
  // Accounts
  Login: { leaveBy: 'systemBack' },
  Register: { leaveBy: 'systemBack' },

  // Doctor discovery and booking
  DoctorsListing: { params: { specialityId: 3 }, doctor: { params: { appointmentId: 1001 } } },
  ViewDoctorProfile: { params: { doctorId: 21 } },
  BookOnlineAppointment: { records: { profile: '/api/doctor/get/21' }, leaveBy: ['AppointmentWizard:back'] },
  BookClinicAppointment: { records: { profile: '/api/doctor/get/23' }, leaveBy: ['AppointmentWizard:back'] },

  // Appointments
  AppointmentDetails: { params: { appointmentId: 1005 } },
  AppointmentDetailsPatientMoreStack: { params: { appointmentId: 1011 } },

  // Instant rooms
  StartInstantAppointment: {
    params: roomBooking(24, 'A rash'),
    leaveBy: 'systemBack',
  },
  DoctorsListingInstantAppointment: { params: { specialityId: 1 } },
  BookInstantAppointment: {
    params: { doctorSelected: { specialty_id: 2, fee: 15, doctorDTO: { id: 22 } } },
    leaveBy: ['AppointmentWizard:back'],
  },

  // Encounter
  Encounter: { params: { appointmentId: 1001 }, leaveBy: 'systemBack' },
  // After a few seconds this page turns into the call itself.
  EncounterRejoin: { params: { appointmentId: 1001 }, leaveBy: 'systemBack' },

  // Clinical notes
  Prescription: { params: { appointmentId: 1001 } },
  AddPrescription: { params: { appointmentId: 1001 } },
  Requisition: { params: { appointmentId: 1001 } },
  'Visit Report': { params: { appointmentId: 1001 } },

  // Chat, support and notifications
  RealTimeChat: { params: { channelUrl: 'channel-1001' } },
  MedicalSupport: { params: { channelUrl: 'channel-1001' } },
  ExtendChatPayment: { params: { appointmentId: 1011 } },

  // Health records
  Records: ofViewedPatient,
  Conditions: ofViewedPatient,
  Labs: ofViewedPatient,
  'Medical Reports': ofViewedPatient,
  Procedures: ofViewedPatient,
  Medication: ofViewedPatient,
  GenericRecords: ofViewedPatient,
  EditConditions: ofBareRecord,
  EditLabs: ofBareRecord,
  EditReports: ofBareRecord,
  EditProcedures: ofBareRecord,
  EditMedication: ofBareRecord,
  EditGeneric: ofBareRecord,

  // Profiles
  UpdatePrimary: { params: { data: { id: 210, isPrimary: 1, specialityName: 'Cardiology', years: 2008 } } },
  UpdateSubSpecialityScreen: { params: { data: { id: 211, isPrimary: 0, specialityName: 'Heart failure' } } },
  UpdateCertificationsScreen: { params: { data: { id: 210, title: 'Board certificate', year: 2008 } } },

  // Clinics and calendar
  ViewCalendarItemScreen: { params: { item: null, isNew: true } },
  SearchByDoctor: { params: { type: 'online' } },

  // Home, offers and reviews
  Review: { params: { appointmentId: 1011, doctorId: 22 } },
  'Encounter-Review': {
    params: { appointmentId: 1010, doctorId: 21 },
    leaveBy: ['encounterScr:cancel', 'AppointmentsScreen:noThanks'],
  },
  MentalHealthScreen: { params: { specialityId: 2 } },
};

/** `get` asks the back end as this visitor. */
export async function visitTo(name: RouteName, visitor: Visitor, get: (path: string) => Promise<unknown>) {
  const row = routeTable[name];
  const { params, records = {}, leaveBy = ['Generic:goBack'] }: Visit = { ...row, ...row?.[visitor] };
  const read = await Promise.all(Object.entries(records).map(async ([key, path]) => [key, await get(path)]));
  return { params: { ...params, ...Object.fromEntries(read) } as object, leaveBy };
}
