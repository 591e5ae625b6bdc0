import type { AppointmentId, AppointmentPrescription, AppointmentPrescriptionRequest } from '@/records';
import {
  brandChoice,
  frequencyChoice,
  namedChoice,
  routeChoice,
  type PrescriptionLookupItem,
} from './choices';

type Chosen = PrescriptionLookupItem | null;

export interface PrescriptionValues {
  medicineName: Chosen;
  otherMedicationName: string;
  route: Chosen;
  otherRouteName: string;
  frequency: Chosen;
  freqUnit: Chosen;
  duration: Chosen;
  durUnit: Chosen;
  description: string;
}

const chosen = <Entry>(entry: Entry | null | undefined, choiceOf: (entry: Entry) => Chosen) =>
  entry ? choiceOf(entry) : null;

/** The name that was typed for "Other" stands in its place. Its own field comes back with another choice of "Other". */
const named = (choice: Chosen, typed?: string): Chosen =>
  choice?.isOther && typed?.trim() ? { id: choice.id, name: typed } : choice;

/** A server may leave out the route that was typed. It shows all the same, and one has to be chosen. */
const NOT_CHOSEN = 0;
const routeOf = ({
  medicationRouteDTO: route,
  appointmentPrescriptionMeta,
}: Partial<AppointmentPrescription>) => {
  const typed = appointmentPrescriptionMeta?.otherRouteName;
  return !route && typed?.trim() ? { id: NOT_CHOSEN, name: typed } : named(chosen(route, routeChoice), typed);
};

/** Without a prescription, the empty form. */
export const valuesOf = (item?: AppointmentPrescription): PrescriptionValues => ({
  medicineName: named(
    chosen(item?.medicationBrandDTO, brandChoice),
    item?.appointmentPrescriptionMeta?.otherMedicationName,
  ),
  otherMedicationName: item?.appointmentPrescriptionMeta?.otherMedicationName ?? '',
  route: routeOf(item ?? {}),
  otherRouteName: item?.appointmentPrescriptionMeta?.otherRouteName ?? '',
  frequency: chosen(item?.medicationFrequencyDTO, frequencyChoice),
  freqUnit: chosen(item?.medicationFrequencyUnitDTO, namedChoice),
  duration: chosen(item?.medicationDurationDTO, namedChoice),
  durUnit: chosen(item?.medicationDurationUnitDTO, namedChoice),
  description: item?.note ?? '',
});

/** Of values without errors. A typed name goes along when its field is hidden too: choosing "Other" again brings it back. */
export function requestOf(
  values: PrescriptionValues,
  appointmentId: AppointmentId,
): AppointmentPrescriptionRequest {
  // Without errors nothing is missing, except in what a server had stored so.
  const idOf = (choice: Chosen) => ({ id: choice?.id as number });
  return {
    appointmentDTO: { appointmentId },
    medicationBrandDTO: idOf(values.medicineName),
    medicationRouteDTO: idOf(values.route),
    medicationFrequencyDTO: idOf(values.frequency),
    medicationDurationDTO: idOf(values.duration),
    appointmentPrescriptionMeta: {
      otherMedicationName: values.otherMedicationName.trim(),
      otherRouteName: values.otherRouteName.trim(),
    },
    medicationFrequencyUnitDTO: idOf(values.freqUnit),
    medicationDurationUnitDTO: idOf(values.durUnit),
    note: values.description.trim(),
    prescriptionId: null,
  };
}
