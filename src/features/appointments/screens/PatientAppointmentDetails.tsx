import { Button } from '@/components/Button';
import { HtmlText } from '@/components/HtmlText';
import { ReportDisputeButton } from '@/features/support/shared/ReportDisputeButton';
import { PayFeeModal } from '@/features/wallet/shared/PayFeeModal';
import { fullName } from '@/foundation/format/fullName';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import type { AppointmentDTO } from '@/records';
import { Attachments } from '../components/Attachments';
import { ButtonPairs, inPairs } from '../components/ButtonPairs';
import { CancelReasonInputModal } from '../components/CancelReasonInputModal';
import { DetailsCard, DetailsHeader } from '../components/DetailsPage';
import { BookingFacts, CancelReason, FeeFacts, StatusFacts } from '../components/facts';
import { PaymentAlert } from '../components/PaymentAlert';
import { PrescriptionSection } from '../components/PrescriptionSection';
import { ProblemDescription } from '../components/ProblemDescription';
import { Section, SectionNote } from '../components/Section';
import { usePatientActions } from '../hooks/usePatientActions';
import { useProblemEdit } from '../hooks/useProblemEdit';
import {
  canPatientCancel,
  canPatientJoin,
  canPay,
  canReviewOrDispute,
  hasPaymentDeadline,
  hasVisitReport,
  showsNotesToPatient,
} from '../shared/appointmentRules';
import { diagnosisOf } from '../shared/diagnosisOf';
import { JoinButton } from '../shared/JoinButton';
import { useAllowed } from '../shared/useAllowed';
import { useWayBack } from '../shared/useWayBack';

const PATIENT_RULES = {
  canPatientJoin,
  hasPaymentDeadline,
  canPay,
  canPatientCancel,
  canReviewOrDispute,
  hasVisitReport,
};

interface PatientAppointmentDetailsProps {
  appointment: AppointmentDTO;
  /** A write may have changed the appointment, which has not been read again since. */
  outdated: boolean;
  navigation: Navigation;
}

export function PatientAppointmentDetails({
  appointment,
  outdated,
  navigation,
}: PatientAppointmentDetailsProps) {
  const { appointmentId, doctor } = appointment;
  const actions = usePatientActions(appointment);
  const edit = useProblemEdit(appointment);
  const may = useAllowed(appointment, PATIENT_RULES);
  const canJoin = useWayBack(appointment) || may.canPatientJoin;
  const isLocked = outdated || actions.isPaying || actions.isCancelling || edit.busy;
  const doctorId = doctor?.id;

  function join() {
    logEvent('Encounter', { type: 'Encounter Joined', route: 'Appointment Details', role: 'Patient' });
    navigation.navigate('Encounter', { appointmentId });
  }

  const payFee = {
    primary: true,
    text: t('AppointmentDetails:payFee'),
    loading: actions.isPaying,
    disabled: isLocked,
    onPress: () => actions.openDialog('pay'),
  };
  const note = (title: TranslationKey, html?: string | null) =>
    showsNotesToPatient(appointment) &&
    !!html && (
      <Section title={title}>
        <HtmlText html={html} empty={<SectionNote />} />
      </Section>
    );

  return (
    <>
      <DetailsHeader name={fullName(doctor)} imageUrl={doctor?.user?.imageUrl} />
      {canJoin && <JoinButton main onPress={join} />}
      {may.hasPaymentDeadline && <PaymentAlert appointment={appointment} />}
      {may.canPay && !canJoin && <Button main {...payFee} />}
      <ButtonPairs>
        {may.canPay && canJoin && <Button {...payFee} {...inPairs} />}
        {may.canPatientCancel && (
          <Button
            {...inPairs}
            red
            text={t('AppointmentDetails:cancel')}
            loading={actions.isCancelling}
            disabled={isLocked}
            onPress={() => actions.openDialog('cancel')}
          />
        )}
        {may.canReviewOrDispute && (
          <ReportDisputeButton {...inPairs} disabled={edit.busy || actions.isCancelling} />
        )}
        {may.canReviewOrDispute && doctorId != null && (
          <Button
            {...inPairs}
            white
            text={t('OnboardingWizard:review')}
            onPress={() => navigation.navigate('Encounter-Review', { doctorId, appointmentId })}
          />
        )}
        {may.hasVisitReport && (
          <Button
            {...inPairs}
            white
            text={t('AppointmentDetails:visitReport')}
            onPress={() => navigation.navigate('Visit Report', { appointmentId })}
          />
        )}
      </ButtonPairs>

      <DetailsCard>
        <StatusFacts appointment={appointment} />
        <FeeFacts appointment={appointment} />
        <BookingFacts appointment={appointment} />
        <ProblemDescription appointment={appointment} edit={edit} />
        <Attachments appointment={appointment} />
        <CancelReason appointment={appointment} />
        {note('Appoinments:diagnosis', diagnosisOf(appointment))}
        {showsNotesToPatient(appointment) && <PrescriptionSection appointment={appointment} />}
        {note('Appoinments:followUpInstructions', appointment.followUpInstructions)}
      </DetailsCard>

      <PayFeeModal
        visible={actions.dialog === 'pay'}
        onHide={actions.closeDialog}
        setPayFee={actions.pay}
        appointmentData={appointment}
        navigation={navigation}
      />
      <CancelReasonInputModal
        visible={actions.dialog === 'cancel'}
        busy={actions.isCancelling}
        onHide={actions.closeDialog}
        handleAppointmentCancel={actions.cancel}
      />
    </>
  );
}
