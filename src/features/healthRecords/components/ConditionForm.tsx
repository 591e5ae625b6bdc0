/*
 * Edits a patient's condition, or creates one when no `record` is given. `useRecordSave` supplies
 * the saving and `useRecordForm` combines it with the initial values, the checks and the request
 * body. The period fields pass through shared helpers in all three places.
 */
import { requiredText } from '@/foundation/forms/required';
import type { PatientCondition } from '@/records';
import { useRecordForm } from '../hooks/useRecordForm';
import { useRecordSave } from '../hooks/useRecordSave';
import { FIRST_DAY, periodBody, periodErrors, periodOf } from '../rules/formRules';
import { PeriodFields } from './PeriodFields';
import { RecordForm } from './RecordForm';
import { TextField } from './TextField';

export function ConditionForm({ record }: { record?: PatientCondition }) {
  const saving = useRecordSave('patientCondition', record);
  const form = useRecordForm({
    ...saving,
    initial: {
      name: record?.name ?? '',
      comments: record?.comments ?? '',
      ...periodOf(record ?? { startDate: FIRST_DAY, endDate: '01-01-2001' }),
    },
    errorsIn: (values) => ({
      name: requiredText(values.name),
      comments: requiredText(values.comments),
      ...periodErrors(values),
    }),
    // Only an existing record adds `appointmentId` and `patientId`: spreading an undefined
    // `record` adds nothing to the body.
    bodyOf: ({ name, comments, ...period }) => ({
      name,
      comments,
      ...periodBody(period),
      ...(record && { appointmentId: null, patientId: record.patientId }),
    }),
  });

  // Only a new condition reacts to a dismissed end date, by copying the start date into it.
  return (
    <RecordForm {...form.frame}>
      <TextField label="healthRecords:diseaseName" {...form.text('name')} />
      <TextField label="healthRecords:description" multiline {...form.text('comments')} />
      <PeriodFields
        form={form}
        onEndDismissed={record ? undefined : () => form.set('endDate', form.values.startDate)}
      />
    </RecordForm>
  );
}
