import { useReturns } from '@/components/useReturns';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { useExchangeRate } from '@/store/useExchangeRate';
import { balancesOf } from '../shared/balances';

/** The balances of whoever is signed in, once they can be shown in their currency. Read at each return, also from another app. */
export function useOwnBalances() {
  const profile = useOwnProfile({ when: 'focused', againAt: useReturns() });
  const rate = useExchangeRate();
  return {
    data: profile.data && rate.known ? balancesOf(profile.data) : null,
    loading: profile.loading,
    failed: profile.failed || rate.failed,
    reload() {
      profile.reload();
      rate.askIfMissing();
    },
  };
}

export type OwnBalances = ReturnType<typeof useOwnBalances>;
