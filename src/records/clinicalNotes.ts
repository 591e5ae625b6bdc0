import type { AppointmentId } from './scalars';

export interface NamedBoth {
  id: number;
  nameEn?: string | null;
  nameAr?: string | null;
}
/** `name` is English here. */
export interface MedicationFrequency {
  id: number;
  name?: string | null;
  nameAr?: string | null;
}
export interface MedicationRoute {
  id: number;
  name?: string | null;
}
export interface MedicationFrequencies {
  frequencies: MedicationFrequency[];
  frequencyUnits: NamedBoth[];
}
export interface MedicationDurations {
  durations: NamedBoth[];
  durationUnits: Array<NamedBoth & { arabicOnly: boolean }>;
}
export interface AppointmentPrescriptionMeta {
  otherMedicationName: string;
  otherRouteName: string;
}
/** The server may leave out any member but the id. */
export interface AppointmentPrescription {
  id: number;
  /** If `nameEn` is "Other", the name stands in `otherMedicationName`. */
  medicationBrandDTO?: NamedBoth | null;
  /** If this has the id 1 or is missing, the route stands in `otherRouteName`. */
  medicationRouteDTO?: MedicationRoute | null;
  medicationFrequencyDTO?: MedicationFrequency | null;
  medicationFrequencyUnitDTO?: NamedBoth | null;
  medicationDurationDTO?: NamedBoth | null;
  medicationDurationUnitDTO?: NamedBoth | null;
  appointmentPrescriptionMeta?: Partial<AppointmentPrescriptionMeta> | null;
  note?: string | null;
}
export interface AppointmentPrescriptionRequest {
  appointmentDTO: { appointmentId: AppointmentId };
  medicationBrandDTO: { id: number };
  medicationRouteDTO: { id: number };
  medicationFrequencyDTO: { id: number };
  medicationDurationDTO: { id: number };
  appointmentPrescriptionMeta: AppointmentPrescriptionMeta;
  medicationFrequencyUnitDTO: { id: number };
  medicationDurationUnitDTO: { id: number };
  note: string;
  /** Null when a prescription is added. */
  prescriptionId: number | null;
}

/** Lab ids are unique in the whole catalogue, and differ from the ids of other diagnostics. */
export interface Lab {
  id: number;
  name: string;
  selected: boolean;
}
export interface LabSubCategory {
  id: number;
  name: string;
  labs: Lab[];
}
/** The app shows only categories with an id above 1. */
export interface LabCategory {
  id: number;
  name: string;
  labs: LabSubCategory[];
}
/** A group of ordered tests. The group "Other Diagnostics" is always there, even if it is empty. */
export interface AppointmentLabGroup {
  id: number;
  name: string;
  labs: AppointmentLabEntry[];
}
/** In the group "Other Diagnostics" this is a diagnostic with its `id`, elsewhere a sub-category with its `labs`. */
export interface AppointmentLabEntry {
  id?: number;
  name: string;
  labs?: Array<{ id: number; name: string }>;
}
export interface AppointmentLabMeta {
  type: string;
  bodyArea: string;
  notes: string;
}
export interface AddLabRequisitionRequest {
  appointmentId: AppointmentId;
  /** 1 when `appointmentLabMetas` holds any. */
  otherDiagnosticId: 0 | 1;
  /** All that is selected, not only what was added. The ids of other diagnostics are among them. */
  labIds: number[];
  appointmentLabMetas: AppointmentLabMeta[];
}
/** In spite of its name, `category` holds the id of a sub-category. */
export interface AddLabToCategoryRequest {
  category: { id: number };
  name: string;
}
