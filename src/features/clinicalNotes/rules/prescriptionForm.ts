import { required } from '@/foundation/forms/required';
import type { FormErrors } from '@/foundation/forms/useForm';
import type { PrescriptionValues } from '../state/prescriptionValues';

export function errorsOf(values: PrescriptionValues): FormErrors<PrescriptionValues> {
  return {
    medicineName: required(values.medicineName),
    otherMedicationName: required(!values.medicineName?.isOther || values.otherMedicationName.trim()),
    route: required(values.route?.id),
    otherRouteName: required(!values.route?.isOther || values.otherRouteName.trim()),
    frequency: required(values.frequency),
    freqUnit: required(values.freqUnit),
    duration: required(values.duration),
    durUnit: required(values.durUnit),
  };
}
