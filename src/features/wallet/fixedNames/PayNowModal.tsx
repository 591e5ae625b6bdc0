/*
 * Lets a patient pay for a booking now, from real or promotional credit, or put it off. The sheet
 * frames `Choices`, which reads the balances, compares them with the fee and offers only what they
 * and the time left allow. A choice is reported through `setPayNow`, and then the sheet is closed.
 * Nothing is charged here; the caller acts on the two flags.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { DialogTitle } from '@/components/DialogTitle';
import { ErrorText } from '@/components/ErrorText';
import { Loading } from '@/components/Loading';
import { renderLine } from '@/components/renderLine';
import { RetryRow } from '@/components/RetryRow';
import { Text } from '@/components/Text';
import { useAtTime } from '@/foundation/clock';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { ServerDateTime, Usd } from '@/records';
import { usePrices } from '@/store/usePrices';
import { useOwnBalances } from '../hooks/useOwnBalances';
import { openWallet } from '../rules/openWallet';
import { coverOf } from '../shared/balances';
import { walletText } from '../shared/walletText';

interface PayNowModalProps {
  visible: boolean;
  /**
   * Called on dismissal, after a choice and before the wallet is opened.
   */
  onHide: () => void;
  /** `withoutRealCredit` is false only if the patient pays now from real credit. */
  setPayNow: (payNow: boolean, withoutRealCredit: boolean) => void;
  /**
   * If given, its fee takes precedence over `instantAppointmentFee`, and paying later is offered.
   */
  currAvailability?: { fee: Usd; startDateTime: ServerDateTime };
  /** The fee to pay if there is no slot. */
  instantAppointmentFee?: Usd;
  navigation: Pick<Navigation, 'navigate'>;
}

/**
 * 172,800,000 milliseconds, or two days.
 */
const NOTICE_FOR_PAYING_LATER_MS = 48 * 3_600_000;

/** The choice between paying a booking now and later. */
export function PayNowModal({ visible, ...props }: PayNowModalProps) {
  const title = t('Wallet:payModalTitle');
  return (
    <Dialog sheet visible={visible} label={title} onDismiss={props.onHide} contentStyle={styles.content}>
      <DialogTitle title={title} onClose={props.onHide} />
      {renderLine()}
      <Choices {...props} />
    </Dialog>
  );
}

function Choices({
  onHide,
  setPayNow,
  currAvailability: slot,
  instantAppointmentFee,
  navigation,
}: Omit<PayNowModalProps, 'visible'>) {
  const prices = usePrices();
  const { data: balances, loading, failed, reload } = useOwnBalances();
  const fee = slot ? slot.fee : instantAppointmentFee;
  // A slot 49 hours away can be paid later; one exactly 48 hours away cannot. The comparison is
  // negated so that an unreadable date, which gives NaN, also counts as too soon. Without a slot
  // this is false.
  const isTooSoon = useAtTime(
    (now) => !!slot && !(+convertToLocalJSDate(slot.startDateTime) - now > NOTICE_FOR_PAYING_LATER_MS),
  );
  // Older balances are not used while a reload runs or after it has failed. The fee is compared
  // with null because a fee of 0 is valid.
  if (!balances || loading || failed || fee == null)
    return failed ? <RetryRow onRetry={reload} /> : <Loading />;

  const cover = coverOf(fee, balances);
  // Returns the press handler for one choice: `(true, false)` pays from real credit, `(true,
  // true)` from promotional credit, and `(false, true)` pays later.
  const choose = (payNow: boolean, withoutRealCredit: boolean) => () => {
    setPayNow(payNow, withoutRealCredit);
    onHide();
  };
  function addCredit() {
    onHide();
    openWallet(navigation);
  }

  // At most one of the two messages shows, as missing real credit takes the place of the notice
  // about time. Paying now then stays visible but disabled, and adding credit is offered.
  return (
    <>
      {isTooSoon && cover.real && <ErrorText error={t('Wallet:disablePayNowMsg')} />}
      {!cover.real && <ErrorText error={t('Wallet:inssuficientBal')} />}
      {balances.balance !== null && (
        <Text h4 left>{`${t('Wallet:availableBalance')}: ${walletText(prices, balances.balance)}`}</Text>
      )}
      <Button
        primary
        text={t('AppointmentWizard:payNow')}
        disabled={!cover.real}
        onPress={choose(true, false)}
      />
      {cover.promotional && (
        <>
          <Text h4 left>{`${t('Wallet:promoBalance')}: ${walletText(prices, balances.promoBalance)}`}</Text>
          <Button primary text={t('AppointmentWizard:payNowPromo')} onPress={choose(true, true)} />
        </>
      )}
      {slot && (
        <Button
          outline
          primary
          text={t('AppointmentWizard:payLater')}
          disabled={isTooSoon}
          onPress={choose(false, true)}
        />
      )}
      {!cover.real && <Button outline primary text={t('Wallet:addCredit')} onPress={addCredit} />}
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: SIZES.BASE * 0.75 } });
