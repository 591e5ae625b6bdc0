/*
 * Connects the prescription form to its route: it loads the lists, keeps the form's state and
 * leaves for the appointment's prescriptions when the form hook calls `leave`.
 */
import { useLeavePage } from '@/components/useLeavePage';
import type { ScreenProps } from '@/foundation/routes';
import { usePrescriptionForm } from '../hooks/usePrescriptionForm';
import { usePrescriptionLists } from '../hooks/usePrescriptionLists';
import { AddPrescription } from './AddPrescription';

type Props = ScreenProps<'AddPrescription'>;

/** The key starts a fresh form for another appointment or prescription. */
export function AddPrescriptionScreen(props: Props) {
  const { appointmentId, item } = props.route.params;
  // Appointment 12 with prescription 7 gives "12 7", and a new prescription there gives "12
  // undefined", so the two never share typed values.
  return <Form key={`${appointmentId} ${item?.id}`} {...props} />;
}

function Form({ route }: Props) {
  const { appointmentId, item } = route.params;
  const lists = usePrescriptionLists();
  const leave = useLeavePage('Prescription', { appointmentId });
  const state = usePrescriptionForm(appointmentId, item, leave);
  return <AddPrescription lists={lists} {...state} />;
}
