/*
 * Edits a stored record or collects a new one, depending on whether a record is passed in. What
 * useRecordSave returns, apart from filesError, goes into useRecordForm, which adds the starting
 * values, the checks and the request body. The fields then read and change their values through
 * form.text and form.control.
 */
import type { Choice } from '@/components/ChoiceField';
import { FixedField } from '@/components/FixedField';
import { required, requiredText } from '@/foundation/forms/required';
import { t } from '@/foundation/i18n';
import type { GenericHealthRecord } from '@/records';
import { useRecordForm } from '../hooks/useRecordForm';
import { useRecordSave } from '../hooks/useRecordSave';
import { filesOf } from '../state/filesOf';
import { AppointmentField } from './AppointmentField';
import { FilesField } from './FilesField';
import { RecordForm } from './RecordForm';
import { TextField } from './TextField';

/** A new record must be given an appointment. A stored record keeps its appointment, if it has one. */
export function GenericForm({ record }: { record?: GenericHealthRecord }) {
  const { filesError, ...saving } = useRecordSave('patientGenericHealthRecord', record);
  const form = useRecordForm({
    ...saving,
    initial: {
      name: record?.name ?? '',
      description: record?.description ?? '',
      chosen: null as Choice | null,
      files: filesOf(record),
    },
    // For a stored record the check looks at the record itself, since chosen stays null there: no
    // field is drawn that could set it.
    errorsIn: (values) => ({
      name: requiredText(values.name),
      description: requiredText(values.description),
      chosen: required(record ?? values.chosen),
    }),
    // The record is spread first, so that the edited name and description replace the stored ones
    // and its other properties go back as they were. A null in chosen spreads nothing, which
    // leaves the stored appointment in place.
    bodyOf: ({ name, description, chosen }) => ({
      ...record,
      name,
      description,
      ...(chosen && { appointment: { appointmentId: chosen.id }, patient: {} }),
    }),
  });

  return (
    // Files are optional here: a new record without any must not be called incomplete.
    <RecordForm {...form.frame} filesError={record || form.values.files?.length ? filesError : undefined}>
      <TextField label="healthRecords:name" {...form.text('name')} />
      <TextField label="healthRecords:description" multiline {...form.text('description')} />
      {record ? (
        <FixedField
          label="healthRecords:appointmentID"
          value={String(record.appointment?.appointmentId ?? t('healthRecords:hNone'))}
        />
      ) : (
        <AppointmentField {...form.control('chosen')} />
      )}
      <FilesField {...form.control('files')} {...form.picking} />
    </RecordForm>
  );
}
