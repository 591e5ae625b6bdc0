/*
 * Adds a button that opens the patient card to the shared call bar.
 */
import { PatientCardButton } from '../components/PatientCardButton';
import { CallBar, type CallBarProps } from './CallBar';

/**
 * `setPatientCardModal` is taken out for that button; the other props go on to `CallBar`
 * unchanged.
 */
interface EncounterControlsProps extends CallBarProps {
  setPatientCardModal: (visible: boolean) => void;
}

/** The controls of a doctor's call. */
export const EncounterControls = ({ setPatientCardModal, ...call }: EncounterControlsProps) => (
  <CallBar {...call}>
    <PatientCardButton onPress={() => setPatientCardModal(true)} />
  </CallBar>
);
