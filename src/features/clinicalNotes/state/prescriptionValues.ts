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

/** Shows the typed name instead of "Other". Its own field appears only when the doctor chooses "Other" again. */
const named = (choice: Chosen, typed?: string): Chosen =>
  choice?.isOther && typed?.trim() ? { id: choice.id, name: typed } : choice;

/** The id of a typed route that the server has left out. The form shows its name, but the doctor has to choose one. */
const NOT_CHOSEN = 0;
const routeOf = ({
  medicationRouteDTO: route,
  appointmentPrescriptionMeta,
}: Partial<AppointmentPrescription>) => {
  const typed = appointmentPrescriptionMeta?.otherRouteName;
  return !route && typed?.trim() ? { id: NOT_CHOSEN, name: typed } : named(chosen(route, routeChoice), typed);
};

/** The form's values for a stored prescription, or those of an empty form. */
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

/**
 * The request for a form without errors. It keeps typed names whose fields are hidden:
 * choosing "Other" brings them back.
 */
export function requestOf(
  values: PrescriptionValues,
  appointmentId: AppointmentId,
): AppointmentPrescriptionRequest {
  // Only a prescription that a server has stored incomplete can lack an id here.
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
