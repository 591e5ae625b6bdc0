import { Button } from '@/components/Button';
import { UntakenOrders } from '@/features/clinicalNotes/shared/UntakenOrders';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import type { AppointmentDTO } from '@/records';
import type { DoctorActions } from '../hooks/useDoctorActions';
import {
  canDoctorAnswer,
  canDoctorCancel,
  canDoctorJoin,
  canJudge,
  canPrescribe,
  canRecordCall,
} from '../shared/appointmentRules';
import { JoinButton } from '../shared/JoinButton';
import { useAllowed } from '../shared/useAllowed';
import { useWayBack } from '../shared/useWayBack';
import { ButtonPairs, inPairs } from './ButtonPairs';

interface DoctorActionButtonsProps {
  appointment: AppointmentDTO;
  /** The appointment is being read again after a change, so what it allows is not known. */
  outdated: boolean;
  actions: DoctorActions;
  navigation: Navigation;
  /** Called before the page for prescriptions or requisitions opens. */
  onPrescribe: () => void;
}

const doctorRules = {
  canDoctorAnswer,
  canDoctorCancel,
  canDoctorJoin,
  canJudge,
  canPrescribe,
  canRecordCall,
};

export function DoctorActionButtons({
  appointment,
  outdated,
  actions,
  navigation,
  onPrescribe,
}: DoctorActionButtonsProps) {
  const { appointmentId } = appointment;
  const { underWay, openDialog } = actions;
  const may = useAllowed(appointment, doctorRules);
  const canJoin = useWayBack(appointment) || may.canDoctorJoin;
  const button = (label: TranslationKey, onPress: () => void, sends?: typeof underWay) => ({
    text: t(label),
    loading: !!sends && sends === underWay,
    disabled: outdated || !!underWay,
    onPress,
  });
  const small = (...of: Parameters<typeof button>) => ({ ...button(...of), ...inPairs });
  const open = (route: 'DoctorsListing' | 'Prescription' | 'Requisition') => () => {
    if (route !== 'DoctorsListing') onPrescribe();
    navigation.navigate(route, { appointmentId });
  };

  function join() {
    logEvent('Encounter', { type: 'Encounter Joined', route: 'Appointment Details', role: 'Doctor' });
    navigation.navigate('Encounter', { appointmentId });
  }

  return (
    <>
      {canJoin && <JoinButton main onPress={join} />}
      {may.canDoctorAnswer && (
        <Button
          {...button('AppointmentDetails:approve', actions.handleAppointmentApprove, 'approve')}
          main
          primary
        />
      )}
      <ButtonPairs>
        {may.canDoctorAnswer && (
          <Button white {...small('AppointmentDetails:refer', open('DoctorsListing'), 'refer')} />
        )}
        {may.canDoctorAnswer && (
          <Button red {...small('AppointmentDetails:decline', () => openDialog('decline'), 'decline')} />
        )}
        {may.canJudge && (
          <Button primary {...small('AppointmentDetails:conducted', actions.handleConducted, 'conducted')} />
        )}
        {may.canJudge && (
          <Button
            red
            {...small('AppointmentDetails:notConducted', () => openDialog('not_conducted'), 'notConducted')}
          />
        )}
        {may.canDoctorCancel && (
          <Button red {...small('AppointmentDetails:cancel', () => openDialog('cancel'), 'cancel')} />
        )}
        {may.canRecordCall && (
          <Button
            white
            {...small('AppointmentDetails:callStatus', () => openDialog('call_status'), 'callStatus')}
          />
        )}
      </ButtonPairs>
      <ButtonPairs>
        {may.canPrescribe && <Button white {...small('Appoinments:prescription', open('Prescription'))} />}
        {may.canPrescribe && <Button white {...small('encounterScr:Requisition', open('Requisition'))} />}
      </ButtonPairs>
      <UntakenOrders appointment={appointment} canPrescribe={may.canPrescribe} />
    </>
  );
}
