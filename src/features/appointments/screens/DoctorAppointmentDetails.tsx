import { useState } from 'react';
import { FactRow } from '@/components/FactRow';
import { ModeIcons } from '@/components/ModeIcons';
import { TypedText } from '@/components/TypedText';
import { UnsavedWordsWarning } from '@/features/clinicalNotes/shared/UnsavedWordsWarning';
import { useBrandNames } from '@/features/clinicalNotes/shared/useBrandNames';
import type { RecordEditorType } from '@/features/clinicalNotes/state/textRecords';
import { fullName } from '@/foundation/format/fullName';
import { leftToRight } from '@/foundation/format/leftToRight';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import type { AppointmentDTO, PatientMeta } from '@/records';
import { Attachments } from '../components/Attachments';
import { CancelReasonInputModal } from '../components/CancelReasonInputModal';
import { DetailsCard, DetailsHeader } from '../components/DetailsPage';
import { DoctorActionButtons } from '../components/DoctorActionButtons';
import { DoctorNote } from '../components/DoctorNote';
import { ExtensionAnswers } from '../components/ExtensionAnswers';
import { BookingFacts, CancelReason, FeeFacts, StatusFacts } from '../components/facts';
import { MissingChat } from '../components/MissingChat';
import { ReasonInputModal } from '../components/ReasonInputModal';
import { Section } from '../components/Section';
import { useDoctorActions } from '../hooks/useDoctorActions';
import { isForSomeoneElse } from '../shared/appointmentRules';
import { patientNameOf } from '../shared/patientNameOf';

interface DoctorAppointmentDetailsProps {
  appointment: AppointmentDTO;
  outdated: boolean;
  navigation: Navigation;
}

export function DoctorAppointmentDetails({
  appointment,
  outdated,
  navigation,
}: DoctorAppointmentDetailsProps) {
  const { patient, patientMeta, audioMode, videoMode, messageMode } = appointment;
  const actions = useDoctorActions(appointment);
  const { dialog } = actions;
  const dialogProps = { busy: !!actions.underWay, onHide: actions.closeDialog };
  const isForOther = isForSomeoneElse(appointment);
  const [editing, setEditing] = useState<RecordEditorType[]>([]);
  const toggleEditor = (type: RecordEditorType) =>
    setEditing((open) => (open.includes(type) ? open.filter((each) => each !== type) : [...open, type]));
  useBrandNames();

  return (
    <>
      <DetailsHeader
        name={patientNameOf(appointment)}
        imageUrl={patient?.user?.imageUrl}
        remark={isForOther ? `(${t('AppointmentsScreen:forSomeoneElse')})` : undefined}
        secondLine={isForOther ? fullName(patientMeta) : undefined}
      />
      <MissingChat {...{ appointment, outdated }} />
      <ExtensionAnswers {...{ appointment, outdated }} />
      <DoctorActionButtons
        {...{ appointment, outdated, actions, navigation }}
        onPrescribe={() => setEditing([])}
      />
      <DetailsCard>
        <StatusFacts appointment={appointment} />
        <OtherPersonFacts {...patientMeta} />
        <FeeFacts appointment={appointment} />
        <FactRow label="SelectModeScreen:mode">
          <ModeIcons modes={[audioMode && 'phone', videoMode && 'video', messageMode && 'chat']} />
        </FactRow>
        <BookingFacts appointment={appointment} />
        <Section title="AppointmentWizardDetails:problemDescription">
          <TypedText text={appointment.problemDetails ?? ''} />
        </Section>
        <Attachments appointment={appointment} />
        <CancelReason appointment={appointment} />
        {(['diagnosis', 'followUpInstructions', 'prescription', 'doctorNotes'] as const).map((type) => (
          <DoctorNote
            key={type}
            {...{ appointment, type }}
            isOpen={editing.includes(type)}
            onToggle={() => toggleEditor(type)}
          />
        ))}
      </DetailsCard>
      <CancelReasonInputModal
        {...dialogProps}
        visible={dialog === 'cancel'}
        handleAppointmentCancel={actions.handleAppointmentCancel}
      >
        <UnsavedWordsWarning appointment={appointment} />
      </CancelReasonInputModal>
      {dialog && dialog !== 'cancel' && (
        <ReasonInputModal {...dialogProps} visible type={dialog} onConfirm={actions.handleReason}>
          {dialog !== 'call_status' && <UnsavedWordsWarning appointment={appointment} />}
        </ReasonInputModal>
      )}
    </>
  );
}

/** Phone, age and gender of the person for whom the patient has booked. */
const OtherPersonFacts = ({ phone, age, gender }: Partial<PatientMeta>) => (
  <>
    {!!phone && <FactRow label="settingsScreen:phoneNumber">{leftToRight(phone)}</FactRow>}
    {!!age && <FactRow label="settingsScreen:age">{String(age)}</FactRow>}
    {!!gender && (
      <FactRow label="settingsScreen:gender">
        {t(gender === 'M' ? 'RegReview:male' : 'RegReview:female')}
      </FactRow>
    )}
  </>
);
