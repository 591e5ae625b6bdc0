import { Block } from '@/components/Block';
import { Notice } from '@/components/Notice';
import { RetryRow } from '@/components/RetryRow';
import { TourStep, useTourOnce } from '@/components/Tour';
import type { Wallet } from '@/features/wallet/shared/useBalances';
import { walletText } from '@/features/wallet/shared/walletText';
import { t } from '@/foundation/i18n';
import { usePrices } from '@/store/usePrices';
import type { Checkout } from '../hooks/useCheckout';
import type { PromoCode } from '../hooks/usePromoCode';
import type { Rates } from '../hooks/useRates';
import type { Bill } from '../rules/payment';
import { BalancesCard } from '../shared/BalancesCard';
import { BillLine } from '../shared/BillLine';
import { FactSkeleton } from './FactSkeleton';
import { PromoCodeField } from './PromoCodeField';
import { stepStyles } from './styles';
import { tourStop } from './tourStop';

interface CheckOutProps {
  /** Null while the rates are not known, or our own booking has just taken the slot. */
  bill: Bill | null;
  isCombinedInsufficient: boolean | undefined;
  rates: Rates;
  wallet: Wallet;
  promo: PromoCode;
  booking: Checkout['booking'];
  isInstantAppointment: boolean;
}

/** The balances and the lines of the bill. The total and its button are in the page's footer, `PayNow`. */
export function CheckOut({ bill, rates, wallet, promo, booking, ...props }: CheckOutProps) {
  const prices = usePrices();
  useTourOnce('CheckoutOverlay', 200);
  const { status, isBusy, holdsRecord } = booking;

  // Until it is known what became of a booking, nothing else can be done here.
  if (status === 'unknown' || status === 'checking') {
    return (
      <>
        <Notice text={t('AppointmentWizard:outcomeUnknown')} />
        {holdsRecord && <Notice text={t('healthRecords:heldRecordWaits')} />}
      </>
    );
  }
  if (!bill) {
    if (isBusy) return <Notice text={t('AppointmentWizard:sending')} />;
    return rates.failed ? <RetryRow onRetry={rates.reload} /> : <FactSkeleton />;
  }

  return (
    <>
      {/* The text is about a time slot, and an instant appointment has none. */}
      {props.isCombinedInsufficient && !props.isInstantAppointment && (
        <Notice text={t('BookAppointment:insufficientBalance')} />
      )}
      {status === 'notDone' && <Notice text={t('AppointmentWizard:notBooked')} />}
      <BalancesCard {...wallet} />
      <Block style={[stepStyles.card, stepStyles.rows]}>
        <BillLine label={t('doctorProfile:appointmentFee')} amount={walletText(prices, bill.price)} />
        <BillLine label={t('AppointmentsScreen:additionalfee')} amount={walletText(prices, 0)} />
        <BillLine
          label={`${t('AppointmentsScreen:discount')} ${bill.discount}%`}
          amount={walletText(prices, bill.credit)}
        />
        <TourStep {...tourStop('Promo', 1)}>
          <PromoCodeField promo={promo} disabled={bill.price === 0 || isBusy} />
        </TourStep>
      </Block>
    </>
  );
}
