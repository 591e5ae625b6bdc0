export { ForgotPasswordModal } from '@/features/accounts/components/ForgotPasswordModal';
export { AuthHeader as Header } from '@/features/accounts/components/AuthHeader';
export { Landing } from '@/features/accounts/screens/Landing';
export { Language } from '@/features/accounts/screens/Language';
export { Login } from '@/features/accounts/screens/Login';
export { Register } from '@/features/accounts/screens/Register';
