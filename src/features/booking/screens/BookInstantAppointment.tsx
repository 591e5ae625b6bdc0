import { Notice } from '@/components/Notice';
import { lossByLeaving } from '@/features/instantRooms/shared/lossByLeaving';
import { t } from '@/foundation/i18n';
import { AppointmentSelectMode } from '../components/AppointmentSelectMode';
import { AppointmentSummary } from '../components/AppointmentSummary';
import { BookOnlineAppointmentDetailsStep } from '../components/BookOnlineAppointmentDetailsStep';
import { CheckOut } from '../components/CheckOut';
import { WizardFrame } from '../components/WizardFrame';
import type { InstantWizard } from '../hooks/useInstantWizard';
import { INSTANT_STEPS } from '../rules/instantSteps';

export function BookInstantAppointment({ state, actions }: InstantWizard) {
  const { currentStep } = state;
  return (
    <WizardFrame
      step={currentStep}
      look={INSTANT_STEPS[currentStep]}
      isFirst={currentStep === 'mode'}
      canGoOn={state.canGoOn}
      summaryText={state.isFree ? 'AppointmentDetails:consultDoctor' : undefined}
      checkout={state.checkout}
      actions={actions}
    >
      {state.isFeeElsewhere && <Notice text={t('AppointmentsScreen:feeInOtherRoom')} />}
      <CurrentStep state={state} actions={actions} />
    </WizardFrame>
  );
}

function CurrentStep({ state, actions }: InstantWizard) {
  const { complaint, checkout } = state;
  switch (state.currentStep) {
    case 'mode':
      return (
        <AppointmentSelectMode
          modeOfConsultation={state.modeOfConsultation}
          setModeOfConsultation={actions.setModeOfConsultation}
          isCombinedInsufficient={checkout.isCombinedInsufficient}
        />
      );
    case 'details':
      return (
        <BookOnlineAppointmentDetailsStep
          {...complaint}
          {...actions}
          isInstantAppointment
          holdSuccess={false}
        />
      );
    case 'summary':
      return (
        <>
          {state.leftStay && <Notice text={t(lossByLeaving(state.leftStay))} />}
          <AppointmentSummary
            doctor={state.doctor}
            // An instant consultation is always a video call, whatever the patient has chosen.
            visit={[['doctorProfile:consultationMode', t('doctorFilter:video')]]}
            fee={checkout.bill ? state.fee : undefined}
            complaint={{ ...complaint, selectedType: null }}
          />
        </>
      );
    case 'checkout':
      return <CheckOut {...checkout} />;
  }
}
