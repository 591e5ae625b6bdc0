/*
 * Edits a stored procedure or collects a new one, with name, type and location picked from
 * searchable lists. The record's entries carry a text while the choice fields need a name, so
 * choiceOf converts them on the way in. On the way out the body puts the chosen ids over the
 * stored entries. A name with OTHER_ID brings in one more field, which is then drawn, required and
 * sent.
 */
import { ChoiceField, type Choice } from '@/components/ChoiceField';
import { required, requiredText } from '@/foundation/forms/required';
import type { PatientProcedure, TextOption } from '@/records';
import { useLookup } from '../hooks/useLookup';
import { useRecordForm } from '../hooks/useRecordForm';
import { useRecordSave } from '../hooks/useRecordSave';
import { dayIn, FIRST_DAY, requiredFiles } from '../rules/formRules';
import { OTHER_ID } from '../rules/recordKinds';
import { filesOf } from '../state/filesOf';
import { procedureLocations, procedureNames, procedureTypes } from '../state/lookups';
import { DayField } from './DayField';
import { FilesField } from './FilesField';
import { RecordForm } from './RecordForm';
import { TextField } from './TextField';

/**
 * A missing entry becomes null, which is what an unanswered choice holds and what the required
 * check is given.
 */
const choiceOf = (entry?: TextOption | null): Choice | null =>
  entry ? { id: entry.id, name: entry.text } : null;

export function ProcedureForm({ record }: { record?: PatientProcedure }) {
  const { filesError, ...saving } = useRecordSave('procedures', record);
  // In the body each id comes after the spread of the stored entry and so wins. If { id: 3, text:
  // 'A' } is stored and choice 8 is picked, { id: 8, text: 'A' } is sent. For a new record the
  // spreads of undefined add nothing.
  const form = useRecordForm({
    ...saving,
    initial: {
      name: choiceOf(record?.name),
      nameOther: record?.nameOther ?? '',
      type: choiceOf(record?.type),
      location: choiceOf(record?.location),
      description: record?.description ?? '',
      dateRecorded: record ? dayIn(record.dateRecorded) : FIRST_DAY,
      files: filesOf(record),
    },
    // The typed name counts only with OTHER_ID; otherwise the empty string stands for no error,
    // since its field is not on screen.
    errorsIn: (values) => ({
      name: required(values.name),
      nameOther: values.name?.id === OTHER_ID ? requiredText(values.nameOther) : '',
      type: required(values.type),
      location: required(values.location),
      description: requiredText(values.description),
      dateRecorded: required(values.dateRecorded),
      files: requiredFiles(values.files),
    }),
    // The server only reads the ids. So an old choice's text may be sent with the id of a new one.
    bodyOf: ({ name, nameOther, type, location, description, dateRecorded }) => ({
      ...record,
      dateRecorded,
      description,
      name: { ...record?.name, id: name?.id },
      location: { ...record?.location, id: location?.id },
      type: { ...record?.type, id: type?.id },
      ...(name?.id === OTHER_ID && { nameOther }),
    }),
  });
  // None of these lookups takes another choice as a parameter, so picking a type does not narrow
  // the names or the locations.
  const names = useLookup(procedureNames);
  const types = useLookup(procedureTypes);
  const locations = useLookup(procedureLocations);

  // The extra text field goes away when another name is picked, and the same comparison with
  // OTHER_ID decides whether its text is put into the body. Keep the two conditions and the one in
  // errorsIn alike.
  return (
    <RecordForm {...form.frame} filesError={filesError}>
      <ChoiceField label="healthRecords:name" searchable choices={names} {...form.control('name')} />
      {form.values.name?.id === OTHER_ID && (
        <TextField label="healthRecords:otherProcedures" {...form.text('nameOther')} />
      )}
      <ChoiceField label="healthRecords:type" searchable choices={types} {...form.control('type')} />
      <ChoiceField
        label="healthRecords:pLocation"
        searchable
        choices={locations}
        {...form.control('location')}
      />
      <TextField label="healthRecords:description" {...form.text('description')} />
      <DayField label="healthRecords:dateRecorded" {...form.control('dateRecorded')} />
      <FilesField alerting {...form.control('files')} {...form.picking} />
    </RecordForm>
  );
}
