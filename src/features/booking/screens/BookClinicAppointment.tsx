import { AppointmentSummary } from '../components/AppointmentSummary';
import { BookOnlineAppointmentDetailsStep } from '../components/BookOnlineAppointmentDetailsStep';
import { BookOnlineAppointmentSelectDateStep } from '../components/BookOnlineAppointmentSelectDateStep';
import { CheckOut } from '../components/CheckOut';
import { ClinicPatientType } from '../components/ClinicPatientType';
import { ClinicSelectDate } from '../components/ClinicSelectDate';
import { ClinicSelectTime } from '../components/ClinicSelectTime';
import { WizardFrame } from '../components/WizardFrame';
import type { ClinicWizard } from '../hooks/useClinicWizard';
import { CLINIC_STEPS } from '../rules/clinicSteps';
import { weekdayText } from '../rules/slotTexts';
import { clinicRows } from '../rules/summaryRows';

export function BookClinicAppointment({ state, actions }: ClinicWizard) {
  const { currentStep } = state;
  return (
    <WizardFrame
      step={currentStep}
      look={CLINIC_STEPS[currentStep]}
      isFirst={currentStep === 'quickDate'}
      canGoOn={state.canGoOn}
      checkout={state.checkout}
      actions={actions}
    >
      <CurrentStep state={state} actions={actions} />
    </WizardFrame>
  );
}

function CurrentStep({ state, actions }: ClinicWizard) {
  const { doctor, slot, complaint, checkout } = state;
  switch (state.currentStep) {
    case 'quickDate':
      return <ClinicSelectDate state={state} actions={actions} />;
    case 'calendar':
      return <BookOnlineAppointmentSelectDateStep {...state} {...actions} wordDay={weekdayText} />;
    case 'time':
      return <ClinicSelectTime state={state} actions={actions} />;
    case 'patient':
      return <ClinicPatientType state={state} actions={actions} />;
    case 'details':
      return (
        <BookOnlineAppointmentDetailsStep
          {...complaint}
          {...actions}
          holdSuccess={checkout.booking.holdsRecord}
        />
      );
    case 'summary':
      return (
        <AppointmentSummary
          doctor={doctor}
          visit={clinicRows(slot, state.patient)}
          fee={checkout.bill ? state.price : undefined}
          complaint={complaint}
        />
      );
    case 'checkout':
      return <CheckOut {...checkout} />;
  }
}
