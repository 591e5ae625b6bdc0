/*
 * Draws one entry of the wallet's history as a row with an icon, a name, an amount and a date. The
 * entry's status and direction pick one look, which sets the icon and the colours. A short amount
 * stands at the end of the row, while one that `isWorkedOut` recognises gets a line of its own
 * below.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { wordFit } from '@/components/Text/wordFit';
import { getOnlyMonth, getOnlyMonthAr } from '@/foundation/format/DateUtils';
import { withWholeAmounts } from '@/foundation/format/withWholeAmounts';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { WalletTransaction } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { usePrices } from '@/store/usePrices';
import { amountText, isMoneyIn, isWorkedOut } from '../rules/transactions';
import { getTransactionTypeStatus, PAYMENT_STATUS } from '../shared/PaymentConstants';

/**
 * `tint` must be a six-digit hex colour, because the disc appends an opacity to it.
 */
const LOOKS = {
  in: { icon: 'arrowDown', tint: COLORS.GREEN, amount: COLORS.SUCCESS },
  out: { icon: 'arrowUp', tint: COLORS.RED, amount: COLORS.RED },
  failed: { icon: 'close', tint: COLORS.DARK_GREY, amount: COLORS.DARK_GREY },
} as const;

export function TransactionCard({ item }: { item: WalletTransaction }) {
  const prices = usePrices();
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  // Failure is tested first, so a failed entry gets the cross and the grey whichever way its money
  // would have gone. For the others `isMoneyIn` also needs the reader's role.
  const kind = item.status === PAYMENT_STATUS.FAILED ? 'failed' : isMoneyIn(item, isPatient) ? 'in' : 'out';
  const look = LOOKS[kind];
  const amount = amountText(prices, item);
  const name = getTransactionTypeStatus(item.transactionType, item.promo);
  const isLong = isWorkedOut(amount);
  // An empty amount makes this false, and nothing is drawn for it. The element is built once and
  // placed in one of two spots below, depending on `isLong`.
  const price = !!amount && (
    <Block style={[kind === 'in' && styles.pill, isLong && styles.ownLine]}>
      <Text
        h3={!isLong}
        h5={isLong}
        bold
        left={isLong}
        right={!isLong}
        color={look.amount}
        style={isLong && styles.formula}
      >
        {withWholeAmounts(amount)}
      </Text>
    </Block>
  );

  // The `1F` appended to the tint is its opacity: 31 of 255, about 12 percent.
  return (
    <Block accessible testID="transaction" style={styles.card}>
      <Block row style={styles.row}>
        <Block style={[styles.disc, { backgroundColor: `${look.tint}1F` }]}>
          <Icon name={look.icon} size={20} color={look.tint} />
        </Block>
        <Block flex>
          <Text h4 left color={COLORS.BLACK} {...wordFit(name)}>
            {name}
          </Text>
          {kind === 'failed' && (
            <Text h5 bold left red>
              {t('Wallet:transactionFailed')}
            </Text>
          )}
        </Block>
        <Block style={styles.end}>
          {!isLong && price}
          <Text h4 muted>
            {(isRTL ? getOnlyMonthAr : getOnlyMonth)(item.createdAt)}
          </Text>
        </Block>
      </Block>
      {isLong && price}
    </Block>
  );
}

/**
 * Shared by the disc and `ownLine`, whose margin of `DISC + GAP` has to follow any change of the
 * disc's size.
 */
const DISC = 40;
const GAP = SIZES.BASE * 0.75;

const styles = StyleSheet.create({
  card: { paddingVertical: GAP, borderBottomWidth: 1, borderBottomColor: COLORS.GREY_LIGHT },
  row: { alignItems: 'center', gap: GAP },
  disc: { alignItems: 'center', justifyContent: 'center', width: DISC, height: DISC, borderRadius: DISC / 2 },
  end: { alignItems: 'flex-end', maxWidth: '45%' },
  // Starts below the transaction's name.
  ownLine: { alignSelf: 'flex-start', marginStart: DISC + GAP },
  // Green on white is too faint to be read.
  pill: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 14, backgroundColor: COLORS.SECONDARY },
  formula: { writingDirection: 'ltr' },
});
