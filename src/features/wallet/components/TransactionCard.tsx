import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { getOnlyMonth, getOnlyMonthAr } from '@/foundation/format/DateUtils';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { WalletTransaction } from '@/records';
import { usePrices } from '@/store/usePrices';
import { amountText, isMoneyIn, isWorkedOut } from '../rules/transactions';
import { getTransactionTypeStatus, PAYMENT_STATUS } from '../shared/PaymentConstants';

const LOOKS = {
  in: { icon: 'arrowDown', tint: COLORS.GREEN, amount: COLORS.SUCCESS },
  out: { icon: 'arrowUp', tint: COLORS.RED, amount: COLORS.RED },
  failed: { icon: 'close', tint: COLORS.DARK_GREY, amount: COLORS.DARK_GREY },
} as const;

export function TransactionCard({ item }: { item: WalletTransaction }) {
  const prices = usePrices();
  const kind = item.status === PAYMENT_STATUS.FAILED ? 'failed' : isMoneyIn(item) ? 'in' : 'out';
  const look = LOOKS[kind];
  const amount = amountText(prices, item);
  const isLong = isWorkedOut(amount);

  return (
    <Block row accessible testID="transaction" style={styles.row}>
      <Block style={[styles.disc, { backgroundColor: `${look.tint}1F` }]}>
        <Icon name={look.icon} size={20} color={look.tint} />
      </Block>
      <Block flex>
        <Text h4 left numberOfLines={2} color={COLORS.BLACK}>
          {getTransactionTypeStatus(item.transactionType, item.promo)}
        </Text>
        {kind === 'failed' && (
          <Text h5 bold left red>
            {t('Wallet:transactionFailed')}
          </Text>
        )}
      </Block>
      <Block style={styles.end}>
        {!!amount && (
          <Block style={kind === 'in' && styles.pill}>
            <Text h3={!isLong} h5={isLong} bold right color={look.amount} style={isLong && styles.formula}>
              {amount}
            </Text>
          </Block>
        )}
        <Text h4 muted>
          {(isRTL ? getOnlyMonthAr : getOnlyMonth)(item.createdAt)}
        </Text>
      </Block>
    </Block>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    gap: SIZES.BASE * 0.75,
    paddingVertical: SIZES.BASE * 0.75,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.GREY_LIGHT,
  },
  disc: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
  end: { alignItems: 'flex-end', maxWidth: '45%' },
  // Green on white is too faint to be read.
  pill: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 14, backgroundColor: COLORS.SECONDARY },
  formula: { writingDirection: 'ltr' },
});
