import { patientProfile } from '@/features/profiles/state/patientProfile';
import { useRead } from '@/store/useRead';
import type { Balances } from '../types';

/** The patient's wallet, read afresh whenever the screen comes into view: a refund or a top-up may have come since. */
export function useBalances() {
  const { data, loading, reload } = useRead(
    patientProfile,
    (state) => state.PatientProfileReducer,
    undefined,
    { when: 'focused' },
  );
  const balances: Balances | null = data && {
    balance: data.user.balance ?? 0,
    promoBalance: data.user.promoBalance ?? 0,
  };
  return { balances, isLoading: loading, reload };
}

export type Wallet = ReturnType<typeof useBalances>;
