import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchPatientProfileAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import type { Balances } from '../types';

/** The patient's wallet, read afresh when the screen opens: a refund or a top-up may have come since. */
export function useBalances() {
  const dispatch = useDispatch();
  const { patientProfile, isLoading } = useAppSelector((state) => state.PatientProfileReducer);
  const reload = useCallback(() => void dispatch(fetchPatientProfileAction()), [dispatch]);
  useEffect(reload, [reload]);
  const balances: Balances | null = patientProfile?.user ?? null;
  return { balances, isLoading, reload };
}

export type Wallet = ReturnType<typeof useBalances>;
