/*
 * Picks the patient or the doctor history by the role in the store, reads it while the page is in
 * focus and turns it round for display. The list is held back as null while some row lacks a
 * posted rate and today's rate is not known either, because that row could not be priced yet.
 */
import { useMemo } from 'react';
import { useReturns } from '@/components/useReturns';
import type { WalletTransaction } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useExchangeRate } from '@/store/useExchangeRate';
import { notYet, useRead, type Reading } from '@/store/useRead';
import { doctorPaymentHistory, patientPaymentHistory } from '../state/paymentHistory';
import { postedRateOf } from '../state/postedRateOf';

export type PaymentHistory = Reading<WalletTransaction[]>;

/** The signed-in user's transactions, the newest first. Each return to page or app reads them again. */
export function usePaymentHistory(): PaymentHistory {
  const role = useAppSelector((state) => state.LoginReducer.userRole);
  const isPatient = role === 'ROLE_PATIENT';
  const read = useRead(
    isPatient ? patientPaymentHistory : doctorPaymentHistory,
    (state) => (isPatient ? state.FetchPatientPaymentHistoryReducer : state.FetchDoctorPaymentHistoryReducer),
    role ? undefined : notYet,
    { when: 'focused', againAt: useReturns() },
  );
  // Copied first, since `reverse` works in place and would turn round the very array that the read
  // handed out.
  const newestFirst = useMemo(() => read.data && [...read.data].reverse(), [read.data]);
  const rate = useExchangeRate();
  const waitsForRate = !rate.known && !!read.data && !read.data.every(postedRateOf);
  return {
    ...read,
    data: waitsForRate ? null : newestFirst,
    failed: read.failed || (waitsForRate && rate.failed),
    reload() {
      read.reload();
      // Today's rate is asked for again only when the list is waiting for it.
      if (waitsForRate) rate.reload();
    },
  };
}
