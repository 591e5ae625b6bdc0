/** The wallet's views. */
export { AddCreditiCash } from '@/features/wallet/screens/AddCreditiCash';
export { AddCreditMiza } from '@/features/wallet/screens/AddCreditMiza';
export { AddCreditSadad } from '@/features/wallet/screens/AddCreditSadad';
export { AddCreditTadawul } from '@/features/wallet/screens/AddCreditTadawul';
export { History } from '@/features/wallet/components/History';
export { PayFeeModal } from '@/features/wallet/shared/PayFeeModal';
export { PaymentHistoryCard } from '@/features/wallet/components/PaymentHistoryCard';
export { PaymentTypeModal } from '@/features/wallet/shared/PaymentTypeModal';
export { PayNowModal } from '@/features/wallet/fixedNames/PayNowModal';
export { TransactionCard } from '@/features/wallet/components/TransactionCard';
export { Transactions } from '@/features/wallet/components/Transactions';
export { Wallet } from '@/features/wallet/screens/Wallet';
