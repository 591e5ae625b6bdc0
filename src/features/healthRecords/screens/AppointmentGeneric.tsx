import { useDispatch } from 'react-redux';
import { useLeavePage } from '@/components/useLeavePage';
import { requiredText } from '@/foundation/forms/required';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { useAppSelector } from '@/store/useAppSelector';
import { FilesField } from '../components/FilesField';
import { RecordForm } from '../components/RecordForm';
import { TextField } from '../components/TextField';
import { useRecordForm } from '../hooks/useRecordForm';
import { holdRecord } from '../state/heldRecord';

/** The health record that a patient adds while he books. It is sent once the appointment exists. */
export function AppointmentGeneric() {
  const leave = useLeavePage();
  const dispatch = useDispatch();
  const held = useAppSelector(
    (state) => state.HoldPatientGenericHealthRecordActionsReducer.holdPatientGenericHealthRecord,
  );
  const form = useRecordForm({
    initial: {
      name: held?.data.name ?? '',
      description: held?.data.description ?? '',
      files: held?.filesData ?? [],
    },
    errorsIn: ({ name, description }) => ({
      name: requiredText(name),
      description: requiredText(description),
    }),
    bodyOf: (values) => values,
    save({ name, description, files }) {
      const data = { name, appointment: { appointmentId: '' }, description, patient: {} } as const;
      dispatch(holdRecord({ data, filesData: files }));
      showToast('success', t('Generic:success'));
      leave();
    },
  });

  return (
    <RecordForm {...form.frame}>
      <TextField label="healthRecords:name" {...form.text('name')} />
      <TextField label="healthRecords:description" multiline {...form.text('description')} />
      <FilesField {...form.control('files')} {...form.picking} />
    </RecordForm>
  );
}
