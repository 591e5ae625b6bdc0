/*
 * Fits the general `TransactionList` to wallet entries by giving it the cards and their skeleton;
 * the caller supplies the history, the refresh and the header.
 */
import { WalletScreenSkeleton } from '@/components/ListSkeletons';
import { TransactionCard } from './TransactionCard';
import { TransactionList, type TransactionListProps } from './TransactionList';

export const Transactions = (props: Pick<TransactionListProps, 'history' | 'refreshPage' | 'header'>) => (
  <TransactionList
    {...props}
    skeleton={<WalletScreenSkeleton />}
    renderEntry={(item) => <TransactionCard item={item} />}
  />
);
