import type { ScreenProps } from '@/foundation/routes';
import { useRead } from '@/store/useRead';
import { PatientCardModal } from '../components/PatientCardModal';
import { useCardText } from '../hooks/useCardText';
import { useEncounter, type Visit } from '../hooks/useEncounter';
import { encounterData } from '../state/encounterData';
import { EncounterView } from './EncounterView';

/** An open page can be sent to another appointment, which is another call. */
export const DoctorEncounterScreen = ({ route: { params } }: ScreenProps<'Encounter'>) =>
  'appointmentId' in params ? <Call key={params.appointmentId} {...params} /> : null;

function Call(visit: Visit) {
  const { appointmentId } = visit;
  const read = useRead(encounterData, (state) => state.DataForEncounterReducer, { appointmentId });
  const diagnosis = useCardText('diagnosis', read.data?.appointmentDetails);
  const prescription = useCardText('prescription', read.data?.appointmentDetails);
  return (
    <EncounterView
      encounter={useEncounter(visit)}
      isCardUnsaved={diagnosis.isChanged || prescription.isChanged}
      patientCard={(card) => (
        <PatientCardModal {...card} {...{ encounterData: read, diagnosis, prescription }} />
      )}
    />
  );
}
