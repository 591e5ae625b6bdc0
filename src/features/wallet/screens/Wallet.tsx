/*
 * Lays out the wallet page: the balances, the button for adding credit, and the list of
 * transactions. Everything above the list is built as one element and given to Transactions as its
 * header. The page keeps no state; what it shows and what its buttons do come in as props, and the
 * same refreshPage serves the list and both retry rows.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { RetryRow } from '@/components/RetryRow';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { BALANCE_CARD_HEIGHT, BalanceCard } from '../components/BalanceCard';
import { LoadingCard } from '../components/LoadingCard';
import { Transactions } from '../components/Transactions';
import { WalletStatusBar } from '../components/WalletStatusBar';
import type { OwnBalances } from '../hooks/useOwnBalances';
import type { PaymentHistory } from '../hooks/usePaymentHistory';

interface WalletProps {
  /**
   * Also decides whether the button for adding credit is drawn.
   */
  isPatient: boolean;
  balances: OwnBalances;
  history: PaymentHistory;
  /**
   * Must read both the balances and the history again, since one retry row can stand for the
   * failure of both.
   */
  refreshPage: () => void;
  addCredit: () => void;
  openHistory: () => void;
}

export function Wallet({ isPatient, balances, history, refreshPage, addCredit, openHistory }: WalletProps) {
  // The top place depends on two values. Data shows the card, a failure shows a retry row, and the
  // loading card fills in if there is neither. Data and a failure can come together, and then the
  // balances stay visible above the retry row. The lower retry row appears if the history alone
  // has failed, so two failures show one row, not two.
  const header = (
    <Block style={styles.header}>
      {balances.data && <BalanceCard balances={balances.data} isPatient={isPatient} />}
      {balances.failed && <RetryRow onRetry={refreshPage} />}
      {!balances.data && !balances.failed && <LoadingCard height={BALANCE_CARD_HEIGHT} />}
      {isPatient && (
        <Touchable role="button" onPress={addCredit} style={styles.add}>
          <Block style={styles.disc}>
            <Icon name="plus" size={SIZES.ICON_LARGE} color={COLORS.WHITE} />
          </Block>
          <Text h4 bold ternary>
            {t('Wallet:addCredit')}
          </Text>
        </Touchable>
      )}
      <Block row space="between" style={styles.heading}>
        <Text h2 bold role="heading" color={COLORS.DARK_GREY}>
          {t('Wallet:transactions')}
        </Text>
        <IconButton
          name="lines"
          size={30}
          color={COLORS.DARK_GREY}
          label={t('Wallet:previousTransactions')}
          onPress={openHistory}
          style={styles.history}
        />
      </Block>
      {history.failed && !balances.failed && <RetryRow onRetry={refreshPage} />}
    </Block>
  );

  return (
    <>
      <WalletStatusBar white />
      <Transactions history={history} refreshPage={refreshPage} header={header} />
    </>
  );
}

/**
 * The radius of the disc is half its width and height, which makes it a circle: 60 and 30 must
 * change together.
 */
const styles = StyleSheet.create({
  header: { gap: SIZES.BASE },
  add: { alignSelf: 'center', alignItems: 'center', gap: SIZES.BASE / 2 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: COLORS.PRIMARY,
  },
  heading: { alignItems: 'center' },
  // The icon itself, not its wider target, lines up with the edge of the page.
  history: { marginEnd: -SIZES.BASE * 0.625 },
});
