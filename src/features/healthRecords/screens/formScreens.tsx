import type { ScreenProps } from '@/foundation/routes';
import { ConditionForm } from '../components/ConditionForm';
import { GenericForm } from '../components/GenericForm';
import { MedicationForm } from '../components/MedicationForm';
import { NewLabForm } from '../components/NewLabForm';
import { ProcedureForm } from '../components/ProcedureForm';
import { ReportForm } from '../components/ReportForm';
import { StoredLabForm } from '../components/StoredLabForm';

export const AddConditions = () => <ConditionForm />;
export const AddLabs = () => <NewLabForm />;
export const AddReports = () => <ReportForm />;
export const AddProcedures = () => <ProcedureForm />;
export const AddMedication = () => <MedicationForm />;
export const AddGeneric = () => <GenericForm />;

// The keys start a fresh form when the same page is opened for another record.
export const EditConditions = ({ route: { params } }: ScreenProps<'EditConditions'>) => (
  <ConditionForm key={params.params.id} record={params.params} />
);
export const EditLabs = ({ route: { params } }: ScreenProps<'EditLabs'>) => (
  <StoredLabForm key={params.params.id} record={params.params} />
);
export const EditReports = ({ route: { params } }: ScreenProps<'EditReports'>) => (
  <ReportForm key={params.params.id} record={params.params} />
);
export const EditProcedures = ({ route: { params } }: ScreenProps<'EditProcedures'>) => (
  <ProcedureForm key={params.params.id} record={params.params} />
);
export const EditMedication = ({ route: { params } }: ScreenProps<'EditMedication'>) => (
  <MedicationForm key={params.params.id} record={params.params} />
);
export const EditGeneric = ({ route: { params } }: ScreenProps<'EditGeneric'>) => (
  <GenericForm key={params.params.id} record={params.params} />
);
