import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { LiveText } from '@/components/LiveText';
import { Text } from '@/components/Text';
import {
  PAY_WITH_BOTH_CREDIT,
  PAY_WITH_PROMOTIONAL_CREDIT,
  PAY_WITH_REAL_CREDIT,
} from '@/features/wallet/shared/PaymentConstants';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentPayingMethod } from '@/records';
import { usePrices } from '@/store/usePrices';
import type { Checkout } from '../hooks/useCheckout';
import type { PromoCode } from '../hooks/usePromoCode';
import type { Bill } from '../rules/payment';
import { totalText } from '../rules/totalText';
import { BillLine } from '../shared/BillLine';
import { stepStyles } from './styles';

interface PayNowProps {
  bill: Bill | null;
  /** Null while there is no bill, or the balances are not known or too low. */
  method: AppointmentPayingMethod | null;
  promo: PromoCode;
  booking: Checkout['booking'];
  onPay: () => void;
}

const PAID_FROM: Partial<Record<AppointmentPayingMethod, TranslationKey>> = {
  [PAY_WITH_REAL_CREDIT]: 'AppointmentWizard:paidFromCredit',
  [PAY_WITH_PROMOTIONAL_CREDIT]: 'AppointmentWizard:paidFromPromotion',
  [PAY_WITH_BOTH_CREDIT]: 'AppointmentWizard:paidFromBoth',
};

/** The checkout's footer: the total and the button that pays it. */
export function PayNow({ bill, method, promo, booking, onPay }: PayNowProps) {
  const prices = usePrices();
  const { status, isBusy } = booking;

  if (status === 'unknown' || status === 'checking') {
    return (
      <Button
        primary
        main
        text={t('AppointmentWizard:checkAgain')}
        loading={isBusy}
        disabled={isBusy}
        onPress={booking.checkAgain}
      />
    );
  }
  if (!bill) return null;

  const paidFrom = method !== null && bill.total > 0 && PAID_FROM[method];
  return (
    <Block style={[stepStyles.group, styles.total]}>
      <BillLine large label={t('AppointmentsScreen:Total')} amount={totalText(prices, bill)} />
      {isBusy ? (
        <LiveText h5 left text={t('AppointmentWizard:sending')} />
      ) : (
        paidFrom && (
          <Text h5 left>
            {t(paidFrom)}
          </Text>
        )
      )}
      {method !== null && (
        <Button
          primary
          main
          text={t('AppointmentWizard:payNow')}
          loading={isBusy}
          // A code that is still being checked would be left out, and the full price paid.
          disabled={isBusy || promo.status === 'checking'}
          onPress={onPay}
        />
      )}
    </Block>
  );
}

const styles = StyleSheet.create({
  total: { paddingTop: SIZES.BASE / 2, borderTopWidth: 1, borderTopColor: COLORS.BORDER },
});
