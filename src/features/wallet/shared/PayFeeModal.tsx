/*
 * Lets the user choose the credit that pays an open fee. PayFeeModal draws the frame, and
 * WaysToPay inside it reads the balances, has coverOf compare them with the fee and draws a button
 * for each way that is enough. A choice goes out through setPayFee and the dialog closes at once,
 * without waiting for an outcome. If neither credit is enough alone, a button leads to the wallet
 * instead.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { ErrorText } from '@/components/ErrorText';
import { Header } from '@/components/Header';
import { Loading } from '@/components/Loading';
import { renderLine } from '@/components/renderLine';
import { RetryRow } from '@/components/RetryRow';
import { Text } from '@/components/Text';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO, AppointmentPayingMethod } from '@/records';
import { usePrices } from '@/store/usePrices';
import { useOwnBalances } from '../hooks/useOwnBalances';
import { openWallet } from '../rules/openWallet';
import {
  PAY_WITH_BOTH_CREDIT,
  PAY_WITH_PROMOTIONAL_CREDIT,
  PAY_WITH_REAL_CREDIT,
} from '../state/paymentCodes';
import { coverOf } from './balances';
import { walletText } from './walletText';

interface PayFeeModalProps {
  visible: boolean;
  /**
   * Called on going back, on dismissal, after a choice of payment and before the way to the
   * wallet, so it should do no more than close the dialog.
   */
  onHide: () => void;
  /** The page around this dialog sends the payment and tells its outcome. */
  setPayFee: (method: AppointmentPayingMethod) => void;
  /**
   * The fee may be missing. The dialog then still shows the balances, but offers no button for
   * paying.
   */
  appointmentData: Partial<Pick<AppointmentDTO, 'fee'>>;
  navigation: Pick<Navigation, 'navigate' | 'goBack'>;
}

/** Offers the ways of paying an open fee that the balances allow. It reads them afresh at each opening. */
export function PayFeeModal({ visible, ...props }: PayFeeModalProps) {
  const title = t('AppointmentDetails:payFee');
  return (
    <Dialog
      sheet
      visible={visible}
      label={title}
      ignoreBackdrop
      onDismiss={props.onHide}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <Header back title={title} navigation={props.navigation} onPress={props.onHide} />
      <WaysToPay {...props} />
    </Dialog>
  );
}

function WaysToPay({ onHide, setPayFee, appointmentData, navigation }: Omit<PayFeeModalProps, 'visible'>) {
  const prices = usePrices();
  const { data: balances, loading, failed, reload } = useOwnBalances();
  // We show no amounts that may be old, and no button yet: the second tap of a double tap on the page would press
  // it.
  if (!balances || loading || failed)
    return <Block style={styles.page}>{failed ? <RetryRow onRetry={reload} /> : <Loading />}</Block>;

  const { fee } = appointmentData;
  // The loose comparison catches null and undefined but lets 0 through. A fee of 0 therefore gets
  // a cover, and both credits are enough for it, even one that is null, because coverOf counts
  // that as 0.
  const cover = fee == null ? null : coverOf(fee, balances);
  // True if neither credit is enough alone; the two together may still be. With a fee of 0.8, a
  // balance of 0.1 and promotional credit of 0.7, the user sees the error, the button that pays
  // from both and a white button for adding credit. With a fee of 10, a balance of 9.99 and no
  // promotional credit, together is false too, and adding credit becomes the primary button. An
  // unknown fee gives false, so no error is shown for it.
  const isEachShort = !!cover && !cover.real && !cover.promotional;

  // Builds the button for one method. Its press reports the method and closes the dialog in the
  // same handler, so the buttons do not stay around for the length of the request.
  function payButton(text: TranslationKey, method: AppointmentPayingMethod) {
    function pay() {
      setPayFee(method);
      onHide();
    }
    return <Button primary main text={t(text)} onPress={pay} />;
  }

  // openWallet is not given onHide, so the dialog has to be closed here. Otherwise visible would
  // stay true after the user has left for the wallet.
  function addCredit() {
    onHide();
    openWallet(navigation);
  }

  // A balance that is null is not drawn at all, as it is unknown and not zero. An amount turns red
  // on a strict false, so with an unknown fee, where cover is null, neither is marked as short.
  // Both pay buttons appear if each credit is enough alone.
  return (
    <Block space="between" style={styles.page}>
      <Block style={styles.amounts}>
        {balances.balance !== null && (
          <Amount
            label="Wallet:availableBalance"
            text={walletText(prices, balances.balance)}
            short={cover?.real === false}
          />
        )}
        {balances.promoBalance !== null && (
          <Amount
            label="Wallet:promoBalance"
            text={walletText(prices, balances.promoBalance)}
            short={cover?.promotional === false}
          />
        )}
        {renderLine(COLORS.PRIMARY)}
        {/* The fee is at today's rate, like the balances: the wallet will charge it at that rate. */}
        <Amount label="doctorProfile:fee" text={walletText(prices, fee)} />
      </Block>
      <Block style={styles.buttons}>
        {isEachShort && <ErrorText error={t('Wallet:inssuficientBal')} />}
        {cover?.real && payButton('AppointmentWizard:payNow', PAY_WITH_REAL_CREDIT)}
        {cover?.promotional && payButton('AppointmentWizard:payNowPromo', PAY_WITH_PROMOTIONAL_CREDIT)}
        {isEachShort && cover.together && (
          <>
            <Text h5 center>
              {t('AppointmentWizard:paidFromBoth')}
            </Text>
            {payButton('AppointmentWizard:payNow', PAY_WITH_BOTH_CREDIT)}
          </>
        )}
        {isEachShort && (
          <Button
            main
            primary={!cover.together}
            white={cover.together}
            text={t('Wallet:addCredit')}
            onPress={addCredit}
          />
        )}
      </Block>
    </Block>
  );
}

/**
 * The group carries the label, which ties the number to its meaning for a screen reader. Without
 * short, as for the fee, the text takes the ternary colour.
 */
function Amount({ label, text, short }: { label: TranslationKey; text: string; short?: boolean }) {
  return (
    <Block role="group" aria-label={t(label)}>
      <Text h4 center>
        {t(label)}
      </Text>
      <Text h1 bold center red={short} ternary={!short}>
        {text}
      </Text>
    </Block>
  );
}

/**
 * content and page both grow, so that space="between" has height to share out and the buttons sit
 * at the bottom of a sheet that is taller than its content.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: COLORS.BODY },
  content: { flexGrow: 1, padding: 0 },
  page: { flexGrow: 1, gap: SIZES.BASE, padding: SIZES.BASE, paddingTop: 0 },
  amounts: { ...card, gap: SIZES.BASE * 0.75 },
  buttons: { gap: SIZES.BASE * 0.75 },
});
