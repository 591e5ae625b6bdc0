/*
 * Shows a call to the doctor together with the patient card, in which diagnosis and prescription
 * can be written. `Call` reads the encounter data, feeds the chat from it and derives the source
 * text of both notes. The same two notes go to the card for editing and tell `EncounterView`
 * whether unsaved words remain.
 */
import { useNote } from '@/features/clinicalNotes/shared/useNote';
import { recordTextOf, type RecordEditorType } from '@/features/clinicalNotes/state/recordTextOf';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { alert } from '@/platform/alert';
import { useRead } from '@/store/useRead';
import { PatientCardModal } from '../components/PatientCardModal';
import { useEncounter, type Visit } from '../hooks/useEncounter';
import { useEncounterChat } from '../hooks/useEncounterChat';
import { encounterData } from '../state/encounterData';
import { EncounterView } from './EncounterView';

/**
 * Returns a function, so the texts are translated when the alert appears and not when the module
 * loads.
 */
const say = (title: TranslationKey, message: TranslationKey) => () =>
  alert(t(title), t(message), [{ text: t('changePhone:ok') }], { cancelable: false });

const inAlerts = {
  success: say('AppointmentDetails:dataUpdateSuccess', 'Generic:success'),
  failure: say('appointmentCard:incon', 'Generic:error'),
};

export const DoctorEncounterScreen = ({ route: { params } }: ScreenProps<'Encounter'>) =>
  'appointmentId' in params ? <Call {...params} /> : null;

function Call(visit: Visit) {
  const { appointmentId } = visit;
  // The doctor may have changed the texts on another page, so we read them at each return.
  const read = useRead(
    encounterData,
    (state) => state.DataForEncounterReducer,
    { appointmentId },
    { when: 'focused' },
  );
  useEncounterChat(appointmentId, read.data);
  const appointment = read.data?.appointmentDetails;
  // Until the appointment has been read, the text is empty and the record undefined, so both hooks
  // can still run at each render.
  const sourceOf = (type: RecordEditorType) => ({
    appointmentId,
    text: appointment ? recordTextOf(appointment, type) : '',
    record: appointment,
  });
  const diagnosis = useNote('diagnosis', sourceOf('diagnosis'), inAlerts);
  const prescription = useNote('prescription', sourceOf('prescription'), inAlerts);
  return (
    <EncounterView
      encounter={useEncounter(visit)}
      isCardUnsaved={diagnosis.isUnsaved || prescription.isUnsaved}
      patientCard={(card) => (
        <PatientCardModal {...card} {...{ encounterData: read, diagnosis, prescription }} />
      )}
    />
  );
}
