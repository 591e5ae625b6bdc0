import { useReturns } from '@/components/useReturns';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { balancesOf } from '../shared/balances';
import { useTodaysRate } from '../shared/useTodaysRate';

/** The balances of whoever is signed in, once they can be shown in their currency. Read at each return, also from another app. */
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
