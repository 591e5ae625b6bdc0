/*
 * Collects a new lab result, either with a type and a specimen from the server's lists or, for the
 * type with OTHER_ID, with two names typed by hand. The chosen type steers the whole form: it
 * decides which fields are drawn, which are checked and which specimens are asked for. The body
 * looks at the specimen instead, so the two must stay in step, and chooseType sees to that.
 */
import { ChoiceField, type Choice } from '@/components/ChoiceField';
import { required, requiredText } from '@/foundation/forms/required';
import { notYet } from '@/store/useRead';
import { useLookup } from '../hooks/useLookup';
import { useRecordForm } from '../hooks/useRecordForm';
import { useRecordSave } from '../hooks/useRecordSave';
import { FIRST_DAY, requiredFiles } from '../rules/formRules';
import { OTHER_ID } from '../rules/recordKinds';
import { filesOf } from '../state/filesOf';
import { labSpecimenTypes, labTypes } from '../state/lookups';
import { DayField } from './DayField';
import { FilesField } from './FilesField';
import { RecordForm } from './RecordForm';
import { TextField } from './TextField';

export function NewLabForm() {
  const { filesError, ...saving } = useRecordSave('labs');
  const form = useRecordForm({
    ...saving,
    initial: {
      type: null as Choice | null,
      specimen: null as Choice | null,
      nameOther: '',
      specimenTypeOther: '',
      description: '',
      dateRecorded: FIRST_DAY,
      files: filesOf(),
    },
    // Only the fields on screen are checked. With OTHER_ID the two typed names are required,
    // otherwise the type and the specimen. A check on a hidden field would block saving with an
    // error that the patient cannot see.
    errorsIn: (values) => ({
      ...(values.type?.id === OTHER_ID
        ? {
            nameOther: requiredText(values.nameOther),
            specimenTypeOther: requiredText(values.specimenTypeOther),
          }
        : { type: required(values.type), specimen: required(values.specimen) }),
      description: requiredText(values.description),
      files: requiredFiles(values.files),
    }),
    // The lab's type is not sent, since each specimen belongs to one type.
    bodyOf: ({ specimen, nameOther, specimenTypeOther, description, dateRecorded }) => ({
      dateRecorded,
      description,
      ...(specimen
        ? { patientLabTypeSpecimenDTO: [{ labTypeSpecimen: { id: specimen.id } }] }
        : { patientLabTypeSpecimenDTO: [], nameOther, specimenTypeOther }),
    }),
  });
  const { type } = form.values;
  const isOther = type?.id === OTHER_ID;
  const types = useLookup(labTypes);
  // The hook must run on every render, so notYet takes the place of the parameters while there is
  // nothing to ask for. A null type gives notYet, a type with id 5 gives { id: 5 }, and OTHER_ID
  // gives notYet again.
  const specimens = useLookup(labSpecimenTypes, type && !isOther ? { id: type.id } : notYet);

  // Another type clears the specimen, which belongs to the old one. This also matters for
  // OTHER_ID: a leftover specimen would make bodyOf send it and drop the typed names. Choosing the
  // same type again keeps the specimen.
  function chooseType(chosen: Choice) {
    form.set('type', chosen);
    if (chosen.id !== type?.id) form.set('specimen', null);
  }

  // In the type field onChange comes after the spread of form.control, so that chooseType replaces
  // the plain setter. In the other order the specimen would not be cleared.
  return (
    <RecordForm {...form.frame} filesError={filesError}>
      <ChoiceField
        label="healthRecords:name"
        placeholder="healthRecords:selectName"
        choices={types}
        {...form.control('type')}
        onChange={chooseType}
      />
      {isOther ? (
        <>
          <TextField
            label="healthRecords:otherLab"
            placeholder="healthRecords:name"
            {...form.text('nameOther')}
          />
          <TextField
            label="healthRecords:specimens"
            placeholder="healthRecords:otherSpecimens"
            {...form.text('specimenTypeOther')}
          />
        </>
      ) : (
        <ChoiceField
          label="healthRecords:specimens"
          placeholder="healthRecords:selectType"
          choices={specimens}
          {...form.control('specimen')}
        />
      )}
      <TextField label="healthRecords:description" multiline {...form.text('description')} />
      <DayField label="healthRecords:dateRecorded" {...form.control('dateRecorded')} />
      <FilesField alerting {...form.control('files')} {...form.picking} />
    </RecordForm>
  );
}
