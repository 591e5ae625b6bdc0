import { NotificationScreen } from '@/features/notifications/screens/NotificationScreen';
import { WalletHistoryScreen } from '@/features/wallet/screens/WalletHistoryScreen';
import { WalletScreen } from '@/features/wallet/screens/WalletScreen';
import { Withdraw } from '@/features/wallet/screens/Withdraw';
import { COLORS } from '@/foundation/theme';
import * as CommonScreens from '../screens/CommonScreens';
import { back, type StackRoute } from './StackRoute';

/** What the More tabs of both roles hold alike. */
export const moreRoutes: StackRoute[] = [
  { name: 'Notifications', screen: () => NotificationScreen, header: back('Menu:notifications') },
  {
    name: 'ChangePassword',
    screen: () => CommonScreens.ChangePasswordScreen,
    header: back('Menu:changePassword'),
  },
  {
    name: 'ChangePhoneNumber',
    screen: () => CommonScreens.ChangePhoneNumberScreen,
    header: back('Menu:changePhoneNumber'),
  },
  { name: 'Wallet', screen: () => WalletScreen, header: back('Menu:wallet'), page: COLORS.WHITE },
  {
    name: 'Wallet History',
    screen: () => WalletHistoryScreen,
    header: back('Wallet:transactions'),
    page: COLORS.WHITE,
  },
  { name: 'Withdraw', screen: () => Withdraw, header: back('Menu:withdraw'), page: COLORS.WHITE },
];
