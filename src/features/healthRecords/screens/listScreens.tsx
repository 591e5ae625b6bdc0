import type { RouteParams } from '@/foundation/routes';
import * as cards from '../components/recordCards';
import { RecordList } from '../components/RecordList';

type Props = { route: { params?: RouteParams['Records'] } };

export const Conditions = ({ route }: Props) => (
  <RecordList kind="patientCondition" Card={cards.ConditionCard} {...route.params} />
);
export const Labs = ({ route }: Props) => <RecordList kind="labs" Card={cards.LabCard} {...route.params} />;
export const MedicalReports = ({ route }: Props) => (
  <RecordList kind="medicalReport" Card={cards.MedicalReportCard} {...route.params} />
);
export const Procedures = ({ route }: Props) => (
  <RecordList kind="procedures" Card={cards.ProcedureCard} {...route.params} />
);
export const Medication = ({ route }: Props) => (
  <RecordList kind="medication" Card={cards.MedicationCard} {...route.params} />
);
export const GenericRecords = ({ route }: Props) => (
  <RecordList kind="patientGenericHealthRecord" Card={cards.GenericRecordCard} {...route.params} />
);
