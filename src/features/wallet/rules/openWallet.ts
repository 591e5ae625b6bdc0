import type { Navigation } from '@/foundation/routes';

/** From any tab. The menu stays beneath the wallet, so that its back arrow leads somewhere. */
export const openWallet = (navigation: Pick<Navigation, 'navigate'>) =>
  navigation.navigate('More', { screen: 'Wallet', initial: false });
