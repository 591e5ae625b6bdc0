import { AppointmentDateStep } from '../components/AppointmentDateStep';
import { AppointmentSelectMode } from '../components/AppointmentSelectMode';
import { AppointmentSummary } from '../components/AppointmentSummary';
import { BookOnlineAppointmentDetailsStep } from '../components/BookOnlineAppointmentDetailsStep';
import { BookOnlineAppointmentSelectDateStep } from '../components/BookOnlineAppointmentSelectDateStep';
import { CheckOut } from '../components/CheckOut';
import { SelectTime } from '../components/SelectTime';
import { WizardFrame } from '../components/WizardFrame';
import type { OnlineWizard } from '../hooks/useOnlineWizard';
import { isMessagingOnly, STEPS } from '../rules/steps';
import { onlineRows } from '../rules/summaryRows';

export function BookOnlineAppointment({ state, actions }: OnlineWizard) {
  const { currentStep } = state;
  return (
    <WizardFrame
      step={currentStep}
      look={STEPS[currentStep]}
      isFirst={currentStep === 'mode'}
      canGoOn={state.canGoOn}
      checkout={state.checkout}
      actions={actions}
    >
      <CurrentStep state={state} actions={actions} />
    </WizardFrame>
  );
}

function CurrentStep({ state, actions }: OnlineWizard) {
  const { doctor, choices, month, daySlots, slot, fee, checkout } = state;
  const { modeOfConsultation, selectedDay } = choices;
  const day = { selectedDay, daySlots, month };

  switch (state.currentStep) {
    case 'mode':
      return (
        <AppointmentSelectMode
          modeOfConsultation={modeOfConsultation}
          setModeOfConsultation={actions.setModeOfConsultation}
          isCombinedInsufficient={checkout.isCombinedInsufficient}
          lacksFee={isMessagingOnly(modeOfConsultation) && fee === undefined}
        />
      );
    case 'quickDate':
      return (
        <AppointmentDateStep
          {...day}
          doctor={doctor}
          slot={slot}
          onSelect={actions.onQuickDateSelect}
          onFindAnother={actions.openCalendar}
        />
      );
    case 'calendar':
      return (
        <BookOnlineAppointmentSelectDateStep
          {...day}
          onDaySelect={actions.onDaySelect}
          // Turning to another month also chooses its first day that is not past.
          onMonthChange={actions.onDaySelect}
        />
      );
    case 'time':
      return (
        <SelectTime
          selectedDay={selectedDay}
          daySlots={daySlots}
          slot={slot}
          onSelect={actions.onSlotSelect}
        />
      );
    case 'details':
      return (
        <BookOnlineAppointmentDetailsStep
          selectedType={choices.selectedType}
          setSelectedType={actions.setSelectedType}
          problemDetails={choices.problemDetails}
          setProblemDetails={actions.setProblemDetails}
          holdSuccess={checkout.booking.holdsRecord}
        />
      );
    case 'summary':
      return (
        <AppointmentSummary
          doctor={doctor}
          visit={onlineRows(slot, modeOfConsultation)}
          fee={checkout.bill ? fee : undefined}
          complaint={choices}
        />
      );
    case 'checkout':
      return <CheckOut {...checkout} />;
  }
}
