import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network } from './types';

// Until the first measurement `isConnected` is null, which is no reason to cover the app.
const online = (state: NetInfoState) =>
  state.isConnected !== false || !!state.isInternetReachable || !!state.isWifiEnabled;

export const network: Network = {
  isOnline: async () => online(await NetInfo.refresh()),
  watch: (listener) => NetInfo.addEventListener((state) => listener(online(state))),
};
