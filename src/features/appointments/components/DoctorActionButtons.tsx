import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { UntakenOrders } from '@/features/clinicalNotes/shared/UntakenOrders';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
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

interface DoctorActionButtonsProps {
  appointment: AppointmentDTO;
  /** The record is being read again after a change, so what it allows is not known. */
  outdated: boolean;
  actions: DoctorActions;
  navigation: Navigation;
  /** Before the prescriptions or the requisition open. */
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
    style: styles.button,
  });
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
        <>
          <Row>
            <Button
              primary
              main
              {...button('AppointmentDetails:approve', actions.handleAppointmentApprove, 'approve')}
            />
          </Row>
          <Row>
            <Button white {...button('AppointmentDetails:refer', open('DoctorsListing'), 'refer')} />
            <Button red {...button('AppointmentDetails:decline', () => openDialog('decline'), 'decline')} />
          </Row>
        </>
      )}
      {may.canJudge && (
        <Row>
          <Button primary {...button('AppointmentDetails:conducted', actions.handleConducted, 'conducted')} />
          <Button
            red
            {...button('AppointmentDetails:notConducted', () => openDialog('not_conducted'), 'notConducted')}
          />
        </Row>
      )}
      {may.canDoctorCancel && (
        <Row>
          <Button red {...button('AppointmentDetails:cancel', () => openDialog('cancel'), 'cancel')} />
        </Row>
      )}
      {may.canRecordCall && (
        <Row>
          <Button
            white
            {...button('AppointmentDetails:callStatus', () => openDialog('call_status'), 'callStatus')}
          />
        </Row>
      )}
      <UntakenOrders appointment={appointment} canPrescribe={may.canPrescribe} />
      {may.canPrescribe && (
        <Row>
          <Button white {...button('Appoinments:prescription', open('Prescription'))} />
          <Button white {...button('encounterScr:Requisition', open('Requisition'))} />
        </Row>
      )}
    </>
  );
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  button: { flex: 1 },
});
