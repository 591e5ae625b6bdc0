/** Screens that patients and doctors share, and those on which a patient pays or begins a booking. */
export { AddCreditiCashScreen } from '@/features/wallet/screens/AddCreditiCashScreen';
export { AddCreditMizaScreen } from '@/features/wallet/screens/AddCreditMizaScreen';
export { AddCreditSadadScreen } from '@/features/wallet/screens/AddCreditSadadScreen';
export { AddCreditStripeScreen } from '@/features/wallet/screens/AddCreditStripeScreen';
export { AddCreditTadawulScreen } from '@/features/wallet/screens/AddCreditTadawulScreen';
export { BookAppointmentOptionsScreen } from '@/features/discovery/screens/BookAppointmentOptionsScreen';
export { ChangePasswordScreen } from '@/features/accounts/screens/ChangePasswordScreen';
export { ChangePhoneNumberScreen } from '@/features/accounts/screens/ChangePhoneNumberScreen';
export { DoctorsListingScreen } from '@/features/discovery/screens/DoctorsListingScreen';
export { EncounterRejoin } from '@/features/encounter/screens/EncounterRejoin';
export { ExtendChatPaymentScreen } from '@/features/chat/screens/ExtendChatPaymentScreen';
export { HelpScreen } from '@/features/support/screens/HelpScreen';
export { NotificationScreen } from '@/features/notifications/screens/NotificationScreen';
export { ViewDoctorProfileScreen } from '@/features/discovery/screens/ViewDoctorProfileScreen';
export { WalletHistoryScreen } from '@/features/wallet/screens/WalletHistoryScreen';
export { WalletScreen } from '@/features/wallet/screens/WalletScreen';
export { Withdraw } from '@/features/wallet/screens/Withdraw';
