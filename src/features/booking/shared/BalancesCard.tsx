import { Block } from '@/components/Block';
import { RetryRow } from '@/components/RetryRow';
import { Text } from '@/components/Text';
import { totalOf } from '@/features/wallet/shared/balances';
import type { Wallet } from '@/features/wallet/shared/useBalances';
import { walletText } from '@/features/wallet/shared/walletText';
import { t } from '@/foundation/i18n';
import { usePrices } from '@/store/usePrices';
import { Fact } from '../components/Fact';
import { FactSkeleton } from '../components/FactSkeleton';
import { stepStyles } from '../components/styles';

export function BalancesCard({ balances, isLoading, reload }: Wallet) {
  const prices = usePrices();
  if (!balances) return isLoading ? <FactSkeleton /> : <RetryRow onRetry={reload} />;
  const { balance, promoBalance } = balances;
  return (
    <Block style={[stepStyles.card, stepStyles.rows]}>
      <Block>
        <Text h4 left>
          {t('AppointmentsScreen:yourTotalBalance')}
        </Text>
        <Text h1 bold left ternary>
          {walletText(prices, totalOf(balances))}
        </Text>
      </Block>
      <Block row style={stepStyles.group}>
        <Block flex>
          <Fact
            label={`· ${t('AppointmentsScreen:credit')}`}
            value={walletText(prices, balance && Math.max(balance, 0))}
          />
        </Block>
        <Block flex>
          <Fact
            label={`· ${t('AppointmentsScreen:promotion')}`}
            value={walletText(prices, promoBalance && Math.max(promoBalance, 0))}
          />
        </Block>
      </Block>
    </Block>
  );
}
