import type { ScreenProps } from '@/foundation/routes';
import { usePrescriptionForm } from '../hooks/usePrescriptionForm';
import { usePrescriptionLists } from '../hooks/usePrescriptionLists';
import { AddPrescription } from './AddPrescription';

type Props = ScreenProps<'AddPrescription'>;

/** Other parameters start another form. */
export function AddPrescriptionScreen(props: Props) {
  const { appointmentId, item } = props.route.params;
  return <Form key={`${appointmentId} ${item?.id}`} {...props} />;
}

function Form({ navigation, route }: Props) {
  const { appointmentId, item } = route.params;
  const lists = usePrescriptionLists();
  const state = usePrescriptionForm(appointmentId, item, () =>
    navigation.popTo('Prescription', { appointmentId }),
  );
  return <AddPrescription lists={lists} {...state} />;
}
