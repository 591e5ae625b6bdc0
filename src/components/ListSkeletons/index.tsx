export { NotificationSkeleton } from './NotificationSkeleton';
export { WalletScreenSkeleton } from './WalletScreenSkeleton';
