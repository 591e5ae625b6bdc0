import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Input } from '@/components/Input';
import { Notice } from '@/components/Notice';
import { BalancesCard } from '@/features/booking/shared/BalancesCard';
import { BillLine } from '@/features/booking/shared/BillLine';
import { coverOf } from '@/features/wallet/shared/balances';
import type { Wallet } from '@/features/wallet/shared/useBalances';
import { walletText } from '@/features/wallet/shared/walletText';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { Usd } from '@/records';
import { usePrices } from '@/store/usePrices';

interface ExtendChatPaymentSummaryProps {
  fee: Usd;
  wallet: Wallet;
  /** The visit was called off after more time had been offered. */
  isOver: boolean;
  /** A request has been paid for, and waits for the doctor. */
  isPending: boolean;
  isLoadingExtendChat: boolean;
  payAmount: () => void;
}

export function ExtendChatPaymentSummary(props: ExtendChatPaymentSummaryProps) {
  const prices = usePrices();
  const { fee, wallet, isOver, isPending, isLoadingExtendChat, payAmount } = props;
  const isCovered = wallet.balances && coverOf(fee, wallet.balances).together;
  const obstacle = isOver
    ? 'chat:timeEnded'
    : isPending
      ? 'chat:alreadyRequestedExtension'
      : isCovered === false && 'BookAppointment:insufficientBalance';
  const footer = (
    <>
      <BillLine large label={t('AppointmentsScreen:Total')} amount={walletText(prices, fee)} />
      <Button
        primary
        main
        text={t('AppointmentWizard:payNow')}
        loading={isLoadingExtendChat}
        disabled={isLoadingExtendChat || !isCovered || isOver || isPending}
        onPress={payAmount}
      />
    </>
  );
  return (
    <GlobalWrapper scroll footer={footer} style={styles.page}>
      {obstacle && <Notice text={t(obstacle)} />}
      <BalancesCard {...wallet} />
      <Block style={styles.bill}>
        <BillLine label={t('Calendar:fee')} amount={walletText(prices, fee)} />
        <BillLine label={`${t('AppointmentsScreen:discount')} %`} amount={walletText(prices, 0)} />
        {/* The server takes no promo code for an extension, so this field stays disabled. */}
        <Block row style={styles.promotion}>
          <Block flex>
            <Input disable placeholder={t('AppointmentDetails:AddAPromoCode')} style={styles.field} />
          </Block>
          <Button
            primary
            outline
            disabled
            width="35%"
            height={SIZES.TOUCH_TARGET}
            text={t('doctorFilter:apply')}
          />
        </Block>
      </Block>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE },
  bill: { ...card, gap: SIZES.BASE * 0.75 },
  promotion: { alignItems: 'center', gap: SIZES.BASE * 0.75 },
  field: { marginBottom: 0, backgroundColor: COLORS.GREY_LIGHT },
});
