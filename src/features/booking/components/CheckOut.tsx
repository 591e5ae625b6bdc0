import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { RetryRow } from '@/components/RetryRow';
import { LiveText } from '@/components/LiveText';
import { Text } from '@/components/Text';
import { TourStep, useTourOnce } from '@/components/Tour';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentPayingMethod } from '@/records';
import type { Wallet } from '../hooks/useBalances';
import type { Booking } from '../hooks/useBooking';
import type { PromoCode } from '../hooks/usePromoCode';
import type { Rates } from '../hooks/useRates';
import {
  PAY_WITH_BOTH_CREDIT,
  PAY_WITH_PROMOTIONAL_CREDIT,
  PAY_WITH_REAL_CREDIT,
  type Bill,
} from '../rules/payment';
import { totalText, walletText } from '../rules/moneyTexts';
import { BalancesCard } from './BalancesCard';
import { FactSkeleton } from './FactSkeleton';
import { Notice } from './Notice';
import { PromoCodeField } from './PromoCodeField';
import { stepStyles } from './styles';
import { tourStop } from './tourStop';

interface CheckOutProps {
  /** Null while the rates are not known, or our own booking has just taken the slot. */
  bill: Bill | null;
  /** Null while the balances are not known or too low. */
  method: AppointmentPayingMethod | null;
  isCombinedInsufficient: boolean;
  rates: Rates;
  wallet: Wallet;
  promo: PromoCode;
  booking: Booking;
  setPayNow: (payNow: boolean, method: AppointmentPayingMethod) => void;
}

const PAID_FROM: Partial<Record<AppointmentPayingMethod, TranslationKey>> = {
  [PAY_WITH_REAL_CREDIT]: 'AppointmentWizard:paidFromCredit',
  [PAY_WITH_PROMOTIONAL_CREDIT]: 'AppointmentWizard:paidFromPromotion',
  [PAY_WITH_BOTH_CREDIT]: 'AppointmentWizard:paidFromBoth',
};

export function CheckOut({
  bill,
  method,
  isCombinedInsufficient,
  rates,
  wallet,
  promo,
  booking,
  setPayNow,
}: CheckOutProps) {
  useTourOnce('CheckoutOverlay', 200);
  const { status, isBusy } = booking;

  // Until it is known what became of a booking, nothing else can be done here.
  if (status === 'unknown' || status === 'checking') {
    return (
      <>
        <Notice text={t('AppointmentWizard:outcomeUnknown')} />
        <Button
          primary
          main
          text={t('AppointmentWizard:checkAgain')}
          loading={isBusy}
          disabled={isBusy}
          onPress={booking.checkAgain}
          style={stepStyles.atBottom}
        />
      </>
    );
  }
  if (!bill) {
    if (isBusy) return <Notice text={t('AppointmentWizard:sending')} />;
    return rates.failed ? <RetryRow onRetry={rates.reload} /> : <FactSkeleton />;
  }

  const paidFrom = method !== null && bill.total > 0 && PAID_FROM[method];
  const caption = isBusy ? 'AppointmentWizard:sending' : paidFrom;
  return (
    <>
      {isCombinedInsufficient && <Notice text={t('BookAppointment:insufficientBalance')} />}
      {status === 'notBooked' && <Notice text={t('AppointmentWizard:notBooked')} />}
      <BalancesCard {...wallet} />
      <Block style={[stepStyles.card, stepStyles.rows]}>
        <Line label={t('doctorProfile:appointmentFee')} amount={walletText(bill.price)} />
        <Line label={t('AppointmentsScreen:additionalfee')} amount={walletText(0)} />
        <Line
          label={`${t('AppointmentsScreen:discount')} ${bill.discount}%`}
          amount={walletText(bill.credit)}
        />
        <TourStep {...tourStop('Promo', 1)}>
          <PromoCodeField promo={promo} disabled={bill.price === 0 || isBusy} />
        </TourStep>
      </Block>
      <Block style={[stepStyles.atBottom, stepStyles.group, styles.total]}>
        <Line large label={t('AppointmentsScreen:Total')} amount={totalText(bill)} />
        {caption && (
          <LiveText h5 left>
            {t(caption)}
          </LiveText>
        )}
        {method !== null && (
          <Button
            primary
            main
            text={t('AppointmentWizard:payNow')}
            loading={isBusy}
            // A code that is still being checked would be left out, and the full price paid.
            disabled={isBusy || promo.status === 'checking'}
            onPress={() => setPayNow(true, method)}
          />
        )}
      </Block>
    </>
  );
}

function Line({ label, amount, large }: { label: string; amount: string; large?: boolean }) {
  return (
    <Block row space="between" role="group" aria-label={label} style={styles.line}>
      <Text h4={!large} h2={large} bold={large} ternary={large}>
        {label}
      </Text>
      <Text h4={!large} h1={large} bold ternary>
        {amount}
      </Text>
    </Block>
  );
}

const styles = StyleSheet.create({
  total: { paddingTop: SIZES.BASE * 0.75, borderTopWidth: 1, borderTopColor: COLORS.BORDER },
  line: { alignItems: 'center', gap: SIZES.BASE },
});
