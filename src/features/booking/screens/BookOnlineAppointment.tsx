import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { StepProgress } from '@/components/StepProgress';
import { useFocusOnPage } from '@/components/useFocusOnPage';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { AddCreditButton } from '../components/AddCreditButton';
import { AppointmentDateStep } from '../components/AppointmentDateStep';
import { AppointmentSelectMode } from '../components/AppointmentSelectMode';
import { AppointmentSummary } from '../components/AppointmentSummary';
import { BookOnlineAppointmentDetailsStep } from '../components/BookOnlineAppointmentDetailsStep';
import { BookOnlineAppointmentSelectDateStep } from '../components/BookOnlineAppointmentSelectDateStep';
import { CheckOut } from '../components/CheckOut';
import { PayNow } from '../components/PayNow';
import { SelectTime } from '../components/SelectTime';
import type { OnlineWizard } from '../hooks/useOnlineWizard';
import { isMessagingOnly, STEPS } from '../rules/steps';

export function BookOnlineAppointment(wizard: OnlineWizard) {
  const { currentStep } = wizard.state;
  useFocusOnPage(currentStep);

  return (
    <>
      <StepProgress step={STEPS[currentStep].progress} style={styles.progress} />
      {/* Keyed, so that each step starts at its top. */}
      <GlobalWrapper key={currentStep} scroll style={styles.step} footer={<Footer {...wizard} />}>
        <CurrentStep {...wizard} />
      </GlobalWrapper>
    </>
  );
}

function Footer({ state, actions }: OnlineWizard) {
  const { currentStep, canGoOn, booking } = state;
  // Its way on lies here, not where Pay Now comes next: a double tap must not pay.
  const isSummary = currentStep === 'summary';

  return (
    <>
      {currentStep === 'checkout' && (
        <PayNow
          bill={state.bill}
          method={state.method}
          promo={state.promo}
          booking={booking}
          setPayNow={actions.bookAppointment}
        />
      )}
      <Block row space="between">
        <Button
          white
          {...barButton}
          text={t('registerScreen:back')}
          disabled={booking.isBusy}
          onPress={actions.onBackPress}
        />
        {currentStep === 'checkout' && state.isBalInsufficient && booking.status !== 'unknown' && (
          <AddCreditButton primary={state.isCombinedInsufficient} disabled={booking.isBusy} />
        )}
        {currentStep !== 'checkout' && (
          <Button
            primary
            {...barButton}
            {...(isSummary && { width: '55%' })}
            text={t(isSummary ? 'Wallet:proceedToPayment' : 'AppointmentWizard:next')}
            disabled={!canGoOn}
            onPress={actions.onNextPress}
          />
        )}
      </Block>
    </>
  );
}

function CurrentStep({ state, actions }: OnlineWizard) {
  const { doctor, choices, month, daySlots, slot, fee } = state;
  const { modeOfConsultation, selectedDay } = choices;
  const day = { selectedDay, daySlots, month };

  switch (state.currentStep) {
    case 'mode':
      return (
        <AppointmentSelectMode
          modeOfConsultation={modeOfConsultation}
          setModeOfConsultation={actions.setModeOfConsultation}
          isCombinedInsufficient={state.isCombinedInsufficient}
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
      return <BookOnlineAppointmentSelectDateStep {...day} onDaySelect={actions.onDaySelect} />;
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
          holdSuccess={state.booking.holdsRecord}
        />
      );
    case 'summary':
      return (
        <AppointmentSummary
          doctor={doctor}
          choices={choices}
          slot={slot}
          fee={state.bill ? fee : undefined}
        />
      );
    case 'checkout':
      return (
        <CheckOut
          bill={state.bill}
          isCombinedInsufficient={state.isCombinedInsufficient}
          rates={state.rates}
          wallet={state.wallet}
          promo={state.promo}
          booking={state.booking}
        />
      );
  }
}

const barButton = { width: '40%', height: SIZES.TOUCH_TARGET } as const;

const styles = StyleSheet.create({
  progress: { margin: SIZES.BASE, marginTop: SIZES.BASE / 4 },
  step: { gap: SIZES.BASE, paddingTop: 0, paddingBottom: SIZES.BASE / 2 },
});
