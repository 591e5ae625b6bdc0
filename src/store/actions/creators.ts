// Foundation

// App shell
export { setMainNavigationButtonVisible, setVisible } from '@/features/shell/state/bottomBar';
export { setStatusBarColor } from '@/features/shell/state/statusBar';

// Accounts
export * from '@/features/accounts/state/loginActions';

// Doctor discovery

// Booking

// Profiles
