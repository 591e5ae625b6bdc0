import { FixedField } from '@/components/FixedField';
import { required, requiredText } from '@/foundation/forms/required';
import type { PatientLab } from '@/records';
import { useRecordForm } from '../hooks/useRecordForm';
import { useRecordSave } from '../hooks/useRecordSave';
import { dayIn, requiredFiles } from '../rules/formRules';
import { labName, specimenNames } from '../rules/labNames';
import { filesOf } from '../state/filesOf';
import { DayField } from './DayField';
import { FilesField } from './FilesField';
import { RecordForm } from './RecordForm';
import { TextField } from './TextField';

/** The form of a stored lab. Its name and its specimen can no longer be changed. */
export function StoredLabForm({ record }: { record: PatientLab }) {
  const { filesError, ...saving } = useRecordSave('labs', record);
  const form = useRecordForm({
    ...saving,
    initial: {
      description: record.description ?? '',
      dateRecorded: dayIn(record.dateRecorded),
      files: filesOf(record),
    },
    errorsIn: (values) => ({
      description: requiredText(values.description),
      dateRecorded: required(values.dateRecorded),
      files: requiredFiles(values.files),
    }),
    bodyOf: ({ description, dateRecorded }) => ({ ...record, description, dateRecorded }),
  });

  return (
    <RecordForm {...form.frame} filesError={filesError}>
      <FixedField label="healthRecords:name" value={labName(record)} />
      <FixedField
        label="healthRecords:specimens"
        value={specimenNames(record)[0] ?? record.specimenTypeOther ?? ''}
      />
      <TextField label="healthRecords:description" multiline {...form.text('description')} />
      <DayField label="healthRecords:dateRecorded" {...form.control('dateRecorded')} />
      <FilesField {...form.control('files')} {...form.picking} />
    </RecordForm>
  );
}
