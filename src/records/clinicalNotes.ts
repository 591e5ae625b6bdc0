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
/** The real server leaves members out: only the id is counted on. */
export interface AppointmentPrescription {
  id: number;
  /** `nameEn` "Other": the name is `otherMedicationName`. */
  medicationBrandDTO?: NamedBoth | null;
  /** Id 1, or none: the route is `otherRouteName`. */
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
  /** Null on add. */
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
/** Only ids above 1 are shown. */
export interface LabCategory {
  id: number;
  name: string;
  labs: LabSubCategory[];
}
/** What was ordered. The group "Other Diagnostics" is always there, if empty. */
export interface AppointmentLabGroup {
  id: number;
  name: string;
  labs: AppointmentLabEntry[];
}
/** In "Other Diagnostics" a diagnostic with its `id`, elsewhere a sub-category with its `labs`. */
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
  /** The whole selection, not what was added; ids of other diagnostics included. */
  labIds: number[];
  appointmentLabMetas: AppointmentLabMeta[];
}
/** `category.id` is a sub-category's. */
export interface AddLabToCategoryRequest {
  category: { id: number };
  name: string;
}
