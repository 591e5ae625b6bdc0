import { useNavigation } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { StepProgress } from '@/components/StepProgress';
import { useFocusOnPage } from '@/components/useFocusOnPage';
import { useStepsOnBack } from '@/components/useStepsOnBack';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { HeaderParams } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { Checkout } from '../hooks/useCheckout';
import type { StepLook } from '../rules/steps';
import { AddCreditButton } from './AddCreditButton';
import { PayNow } from './PayNow';

interface WizardFrameProps {
  /** Every wizard ends in the steps "summary" and "checkout". */
  step: string;
  look: StepLook;
  /** On the first step, Back leaves the wizard. */
  isFirst: boolean;
  canGoOn: boolean;
  /** The text of the summary's main button, if that does not lead to the checkout. */
  summaryText?: TranslationKey;
  checkout: Checkout;
  actions: { onNextPress(): void; onBackPress(): void };
  children: ReactNode;
}

/** The frame around each step of a booking wizard: title, progress, Back and Next, and at last Pay Now. */
export function WizardFrame(props: WizardFrameProps) {
  const { step, look, isFirst, checkout, actions, children } = props;
  const navigation = useNavigation<{ setParams(params: HeaderParams): void }>();
  const title = t(look.title);
  useEffect(() => navigation.setParams({ headerTitle: title }), [navigation, title]);
  useStepsOnBack({ stepBack: isFirst ? undefined : actions.onBackPress, locked: checkout.booking.isBusy });
  useFocusOnPage(step, title);

  return (
    <>
      <StepProgress step={look.progress} style={styles.progress} />
      {/* A new key for each step makes it start at its top. */}
      <GlobalWrapper key={step} scroll style={styles.step} footer={<Footer {...props} />}>
        {children}
      </GlobalWrapper>
    </>
  );
}

function Footer({
  step,
  canGoOn,
  summaryText = 'Wallet:proceedToPayment',
  checkout,
  actions,
}: WizardFrameProps) {
  const { status, isBusy } = checkout.booking;
  // The summary's main button is in this row, and Pay Now comes up above it: a double tap must not pay.
  const isSummary = step === 'summary';

  return (
    <>
      {step === 'checkout' && <PayNow {...checkout} onPay={checkout.bookAppointment} />}
      <Block row space="between">
        <Button
          white
          {...barButton}
          text={t('registerScreen:back')}
          disabled={isBusy}
          onPress={actions.onBackPress}
        />
        {step === 'checkout' && checkout.isBalInsufficient && status !== 'unknown' && (
          <AddCreditButton
            primary={!!checkout.isCombinedInsufficient}
            disabled={isBusy}
            isTourStop={!checkout.isInstantAppointment}
          />
        )}
        {step !== 'checkout' && (
          <Button
            primary
            {...barButton}
            {...(isSummary && { width: '55%' })}
            text={t(isSummary ? summaryText : 'AppointmentWizard:next')}
            loading={isBusy}
            disabled={!canGoOn || isBusy}
            onPress={actions.onNextPress}
          />
        )}
      </Block>
    </>
  );
}

const barButton = { width: '40%', height: SIZES.TOUCH_TARGET } as const;

const styles = StyleSheet.create({
  progress: { margin: SIZES.BASE, marginTop: SIZES.BASE / 4 },
  step: { gap: SIZES.BASE, paddingBottom: SIZES.BASE / 2 },
});
