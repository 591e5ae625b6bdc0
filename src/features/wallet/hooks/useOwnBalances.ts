import { useReturns } from '@/components/useReturns';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { balancesOf } from '../shared/balances';
import { useTodaysRate } from '../shared/useTodaysRate';

/**
 * The signed-in user's balances, once the exchange rate is known too. Each return to page or app reads them
 * again.
 */
export function useOwnBalances() {
  const profile = useOwnProfile({ when: 'focused', againAt: useReturns() });
  const rate = useTodaysRate();
  return {
    data: profile.data && rate.known ? balancesOf(profile.data) : null,
    loading: profile.loading || rate.loading,
    failed: profile.failed || rate.failed,
    reload() {
      profile.reload();
      rate.reload();
    },
  };
}

export type OwnBalances = ReturnType<typeof useOwnBalances>;
