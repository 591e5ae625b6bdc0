import { COLORS } from '@/foundation/theme';
import { GuestScreens } from '../screens/GuestScreens';
import { createStack } from './createStack';

export const AccountStack = createStack([
  { name: 'Landing', screen: GuestScreens.LandingScreen, page: COLORS.WHITE },
  { name: 'Register', screen: GuestScreens.RegisterScreen, page: COLORS.WHITE },
  { name: 'Login', screen: GuestScreens.LoginScreen, page: COLORS.WHITE },
]);
