/*
 * Edits a stored medical report or collects a new one, with its issuer, comments, day and files.
 * The values pass from the initial ones through the fields and the checks into a body of three
 * properties, which leaves out the files.
 */
import { required, requiredText } from '@/foundation/forms/required';
import { t } from '@/foundation/i18n';
import type { MedicalReport } from '@/records';
import { useRecordForm } from '../hooks/useRecordForm';
import { useRecordSave } from '../hooks/useRecordSave';
import { dayIn, FIRST_DAY, requiredFiles } from '../rules/formRules';
import { filesOf } from '../state/filesOf';
import { DayField } from './DayField';
import { FilesField } from './FilesField';
import { RecordForm } from './RecordForm';
import { TextField } from './TextField';

export function ReportForm({ record }: { record?: MedicalReport }) {
  const { filesError, ...saving } = useRecordSave('medicalReport', record);
  const form = useRecordForm({
    ...saving,
    initial: {
      issuedBy: record?.issuedBy ?? '',
      comments: record?.comments ?? '',
      dateIssued: record ? dayIn(record.dateIssued) : FIRST_DAY,
      files: filesOf(record),
    },
    errorsIn: (values) => ({
      issuedBy: requiredText(values.issuedBy),
      comments: requiredText(values.comments),
      dateIssued: required(values.dateIssued),
      files: requiredFiles(values.files),
    }),
    // Only a new report's issuer is trimmed, so ' Clinic ' is sent as 'Clinic'. For a stored
    // report the text goes out as it stands in the field.
    bodyOf: ({ dateIssued, comments, issuedBy }) => ({
      dateIssued,
      comments,
      issuedBy: record ? issuedBy : issuedBy.trim(),
    }),
  });

  // Without a record saveText is undefined, and RecordForm falls back to its own wording. Likewise
  // types is undefined then, so a new report takes any file, while a stored one is limited to PDFs
  // and images.
  return (
    <RecordForm {...form.frame} filesError={filesError} saveText={record && t('healthRecords:edit')}>
      <TextField label="healthRecords:issuedBy" {...form.text('issuedBy')} />
      <TextField label="healthRecords:description" multiline {...form.text('comments')} />
      <DayField label="healthRecords:dateRecorded" {...form.control('dateIssued')} />
      <FilesField
        types={record && ['application/pdf', 'image/*']}
        forgiving={!record}
        {...form.control('files')}
        {...form.picking}
      />
    </RecordForm>
  );
}
