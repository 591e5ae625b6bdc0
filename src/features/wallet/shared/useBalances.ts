import { useReturns } from '@/components/useReturns';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { useRead } from '@/store/useRead';
import { balancesOf } from './balances';

/** The patient's wallet, read afresh whenever the screen comes into view: a refund or a top-up may have come since. */
export function useBalances() {
  const { data, loading, reload } = useRead(
    patientProfile,
    (state) => state.PatientProfileReducer,
    undefined,
    { when: 'focused', againAt: useReturns() },
  );
  return { balances: data && balancesOf(data), isLoading: loading, reload };
}

export type Wallet = ReturnType<typeof useBalances>;
