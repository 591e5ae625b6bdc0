/*
 * Supplies the prescription list with its data and its actions. The appointment is read by the id
 * in the route, adding and editing open the same form page, and deleting is sent from here, with
 * its progress passed down so that the list can hide.
 */
import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import type { AppointmentPrescription } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import { deletePrescription } from '../state/prescriptions';
import { DoctorPrescription } from './DoctorPrescription';

export function PrescriptionScreen({ navigation, route }: ScreenProps<'Prescription' | 'AddPrescription'>) {
  const { appointmentId } = route.params;
  const read = useAppointment(appointmentId);
  const isDoctor = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_DOCTOR');
  const remove = useWrite(deletePrescription, {
    successText: t('Generic:success'),
    errorText: ownFailureText,
  });
  // Without an `item` the form starts a new prescription; with one it edits that.
  const openForm = (item?: AppointmentPrescription) =>
    navigation.navigate('AddPrescription', { appointmentId, item });

  return (
    <DoctorPrescription
      read={read}
      isDeleting={remove.busy}
      actions={
        isDoctor
          ? {
              // Wrapped, because `openForm` takes an optional item: an argument passed by the
              // button's press would otherwise be taken for a prescription.
              onAdd: () => openForm(),
              onEdit: openForm,
              onDelete: ({ id }: AppointmentPrescription) => remove.send({ id, appointmentId }),
            }
          : undefined
      }
    />
  );
}
