import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network } from './types';

// `isConnected` is null until the first measurement, which does not mean that we are offline.
const online = (state: NetInfoState) =>
  state.isConnected !== false || !!state.isInternetReachable || !!state.isWifiEnabled;

export const network: Network = {
  isOnline: async () => online(await NetInfo.refresh()),
  watch: (listener) => NetInfo.addEventListener((state) => listener(online(state))),
};
