import type { Navigation } from '@/foundation/routes';

/** Opens the wallet from any tab. The menu stays beneath it, for its back arrow. */
export const openWallet = (navigation: Pick<Navigation, 'navigate'>) =>
  navigation.navigate('More', { screen: 'Wallet', initial: false });
