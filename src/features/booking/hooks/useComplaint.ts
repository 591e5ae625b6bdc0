import { useForm } from '@/foundation/forms/useForm';
import type { AppointmentType } from '@/records';
import type { Complaint } from '../state/types';

const NOTHING: Complaint = { selectedType: null, problemDetails: '' };

/** The reason for the visit, as the patient enters it. It is kept under `draftKey` until the visit is booked. */
export function useComplaint(draftKey: string) {
  const { values, set } = useForm(NOTHING, () => ({}), {}, draftKey);
  return {
    complaint: values,
    setSelectedType: (type: AppointmentType) => set('selectedType', type),
    setProblemDetails: (text: string) => set('problemDetails', text),
  };
}
