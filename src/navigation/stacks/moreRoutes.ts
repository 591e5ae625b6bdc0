/*
 * Holds plain route entries, which both More tables spread between their account settings and
 * their personal profile. None names a role, so neither stack filters them out, and none of their
 * names may be used again in those tables.
 */
import { COLORS } from '@/foundation/theme';
import * as CommonScreens from '../screens/CommonScreens';
import { back, type StackRoute } from './StackRoute';

/** The routes that the More tabs of patients and doctors have in common. */
export const moreRoutes: StackRoute[] = [
  {
    name: 'Notifications',
    screen: () => CommonScreens.NotificationScreen,
    header: back('Menu:notifications'),
  },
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
  {
    name: 'Wallet',
    // White replaces the default page colour. `StackHeader` gets the same value, so the header
    // turns white with the page.
    screen: () => CommonScreens.WalletScreen,
    header: back('Menu:wallet'),
    page: COLORS.WHITE,
  },
  {
    name: 'Wallet History',
    screen: () => CommonScreens.WalletHistoryScreen,
    header: back('Wallet:transactions'),
    page: COLORS.WHITE,
  },
  {
    name: 'Withdraw',
    screen: () => CommonScreens.Withdraw,
    header: back('Menu:withdraw'),
    page: COLORS.WHITE,
  },
];
