import { LandingScreen } from '@/features/accounts/screens/LandingScreen';
import { LoginScreen } from '@/features/accounts/screens/LoginScreen';
import { RegisterScreen } from '@/features/accounts/screens/RegisterScreen';
import { COLORS } from '@/foundation/theme';
import { createStack } from './createStack';

export const AccountStack = createStack([
  { name: 'Landing', screen: () => LandingScreen, page: COLORS.WHITE },
  { name: 'Register', screen: () => RegisterScreen, page: COLORS.WHITE },
  { name: 'Login', screen: () => LoginScreen, page: COLORS.WHITE },
]);
