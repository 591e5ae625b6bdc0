/*
 * Collects a medication with its route, frequency, period and files, for a new or a stored record.
 * The values live in useRecordForm, which gets its saving part from useRecordSave. The helpers
 * periodOf, periodErrors and periodBody carry the period from the record into the form, through
 * the checks and into the request body. Both choice lists come from lookups and pass through one
 * function before they are drawn.
 */
import { useState } from 'react';
import { ChoiceField, type Choices } from '@/components/ChoiceField';
import { now } from '@/foundation/clock';
import { convertToServerOnlyDate } from '@/foundation/format/dates';
import { getOnlyDateAr } from '@/foundation/format/DateUtils';
import { required, requiredText } from '@/foundation/forms/required';
import { isRTL, t } from '@/foundation/i18n';
import type { PatientMedication } from '@/records';
import { useLookup } from '../hooks/useLookup';
import { useRecordForm } from '../hooks/useRecordForm';
import { useRecordSave } from '../hooks/useRecordSave';
import { periodBody, periodErrors, periodOf, requiredFiles } from '../rules/formRules';
import { filesOf } from '../state/filesOf';
import { medicationFrequencies, medicationRoutes } from '../state/lookups';
import { FilesField } from './FilesField';
import { PeriodFields } from './PeriodFields';
import { RecordForm } from './RecordForm';
import { TextField } from './TextField';

/** The server may leave "Other" in English, so we translate it. A stored record's form keeps the server's own words. */
const withOtherTranslated = ({ data, ...read }: Choices): Choices => ({
  ...read,
  data:
    data && data.map(({ id, name }) => ({ id, name: name === 'Other' ? t('healthRecords:other') : name })),
});

export function MedicationForm({ record }: { record?: PatientMedication }) {
  const { filesError, ...saving } = useRecordSave('medication', record);
  // The initializer runs once per mount, so the default first day stays the same while the form is
  // open, even if it is redrawn after midnight.
  const [today] = useState(() => convertToServerOnlyDate(new Date(now())));
  // A new medication starts today with an empty last day. A stored one hands its own dates to the
  // same periodOf, so both cases fill the same period values.
  const form = useRecordForm({
    ...saving,
    initial: {
      name: record?.name ?? '',
      strength: record?.strength ?? '',
      doctorDirections: record?.doctorDirections ?? '',
      route: record?.route ?? null,
      frequency: record?.frequency ?? null,
      ...periodOf(record ?? { startDate: today, endDate: '' }),
      files: filesOf(record),
    },
    errorsIn: (values) => ({
      name: requiredText(values.name),
      strength: requiredText(values.strength),
      doctorDirections: requiredText(values.doctorDirections),
      route: required(values.route),
      frequency: required(values.frequency),
      ...periodErrors(values),
      files: requiredFiles(values.files),
    }),
    // The rest element takes every value that is not named before it. A value added to the initial
    // ones therefore ends up in periodBody unless it is also named here. Of the route and the
    // frequency only the id is sent, so the wording of a choice, translated or not, has no effect
    // on the body.
    bodyOf: ({ name, strength, doctorDirections, route, frequency, ...period }) => ({
      name,
      strength,
      doctorDirections,
      route: { id: route?.id },
      frequency: { id: frequency?.id },
      ...periodBody(period),
    }),
  });
  // For a new medication { id: 7, name: 'Other' } keeps its id 7 and only its name changes. A list
  // that has no data yet passes through without any, since the mapping runs only on existing data.
  const shown = (choices: Choices) => (record ? choices : withOtherTranslated(choices));
  const frequencies = shown(useLookup(medicationFrequencies));
  const routes = shown(useLookup(medicationRoutes));

  // In right-to-left languages the days are worded by getOnlyDateAr, otherwise PeriodFields gets
  // no textOf and the default wording applies. The file picker raises alerts only for a new
  // medication.
  return (
    <RecordForm {...form.frame} filesError={filesError}>
      <TextField
        label={record ? 'healthRecords:name' : 'healthRecords:nameMedication'}
        placeholder="healthRecords:nameMedication"
        {...form.text('name')}
      />
      <TextField
        label={record ? 'healthRecords:strength' : 'healthRecords:mStrength'}
        placeholder="healthRecords:mStrength"
        {...form.text('strength')}
      />
      <TextField
        label="healthRecords:description"
        placeholder="healthRecords:dInstructions"
        multiline
        {...form.text('doctorDirections')}
      />
      <ChoiceField label="healthRecords:mRoute" choices={routes} {...form.control('route')} />
      <ChoiceField label="healthRecords:mfrequency" choices={frequencies} {...form.control('frequency')} />
      <PeriodFields form={form} textOf={isRTL ? getOnlyDateAr : undefined} />
      <FilesField alerting={!record} {...form.control('files')} {...form.picking} />
    </RecordForm>
  );
}
