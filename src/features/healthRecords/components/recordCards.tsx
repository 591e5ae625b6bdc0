import { getOnlyDateAr } from '@/foundation/format/DateUtils';
import { isRTL, t } from '@/foundation/i18n';
import type { RecordKind, RecordOf } from '@/records';
import { labName, specimenNames } from '../rules/labNames';
import { OTHER_ID } from '../rules/recordKinds';
import { RecordCard, type CardActions } from './RecordCard';

export interface CardProps<Kind extends RecordKind> {
  record: RecordOf<Kind>;
  actions?: CardActions;
}

export const ConditionCard = ({ record, actions }: CardProps<'patientCondition'>) => (
  <RecordCard
    kind="patientCondition"
    title={record.name}
    rows={[
      ['healthRecords:start', record.startDate],
      ['AppointmentDetails:end', record.endDate ?? t('healthRecords:onGoing')],
    ]}
    note={record.comments}
    actions={actions}
  />
);

export const LabCard = ({ record, actions }: CardProps<'labs'>) => (
  <RecordCard
    kind="labs"
    title={labName(record)}
    rows={[
      ['healthRecords:dateRecorded', (isRTL && getOnlyDateAr(record.dateRecorded)) || record.dateRecorded],
      [
        'healthRecords:specimens',
        specimenNames(record)
          .map((name) => `${name},`)
          .join(''),
      ],
      ['healthRecords:description', record.description],
    ]}
    actions={actions}
  />
);

export const MedicalReportCard = ({ record, actions }: CardProps<'medicalReport'>) => (
  <RecordCard
    kind="medicalReport"
    title={record.issuedBy}
    rows={[
      ['healthRecords:dateRecorded', record.dateIssued],
      ['healthRecords:description', record.comments],
    ]}
    actions={actions}
  />
);

export const ProcedureCard = ({ record, actions }: CardProps<'procedures'>) => (
  <RecordCard
    kind="procedures"
    title={(record.name?.id === OTHER_ID && record.nameOther?.trim()) || record.name?.text}
    rows={[
      ['healthRecords:dateRecorded', record.dateRecorded],
      ['healthRecords:type', record.type?.text],
      ['healthRecords:pLocation', record.location?.text],
      ['healthRecords:description', record.description, 1],
    ]}
    actions={actions}
  />
);

export const MedicationCard = ({ record, actions }: CardProps<'medication'>) => (
  <RecordCard
    kind="medication"
    title={record.name}
    rows={[
      ['healthRecords:startDate', record.startDate],
      ['healthRecords:endDate', record.endDate ?? t('healthRecords:onGoing')],
      ['healthRecords:mfrequency', record.frequency?.name],
      ['healthRecords:mRoute', record.route?.name],
    ]}
    actions={actions}
  />
);

export const GenericRecordCard = ({ record, actions }: CardProps<'patientGenericHealthRecord'>) => (
  <RecordCard
    kind="patientGenericHealthRecord"
    title={record.name}
    rows={[['healthRecords:appId', String(record.appointment?.appointmentId ?? t('healthRecords:hNone'))]]}
    note={record.description}
    actions={actions}
  />
);
