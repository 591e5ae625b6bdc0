/*
 * Fits the payment history into the general transaction list, which gets its reload function, a
 * loading card and a payment card for each entry.
 */
import type { AppointmentId } from '@/records';
import type { PaymentHistory } from '../hooks/usePaymentHistory';
import { LoadingCard } from './LoadingCard';
import { PaymentHistoryCard } from './PaymentHistoryCard';
import { TransactionList } from './TransactionList';

interface HistoryProps {
  history: PaymentHistory;
  openAppointment: (appointmentId: AppointmentId) => void;
}

/**
 * The loading card has no height here, so it fills the space.
 */
export const History = ({ history, openAppointment }: HistoryProps) => (
  <TransactionList
    history={history}
    refreshPage={history.reload}
    skeleton={<LoadingCard />}
    renderEntry={(item) => <PaymentHistoryCard item={item} openAppointment={openAppointment} />}
  />
);
