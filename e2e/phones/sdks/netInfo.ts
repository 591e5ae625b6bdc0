import type { Device } from '../native/Device';

export function playNetInfo(device: Device) {
  let online = true;
  const state = () => ({ type: online ? 'wifi' : 'none', isConnected: online, isInternetReachable: online });
  return {
    /** Changes only what the system reports: requests still go through. */
    report(nowOnline: boolean) {
      online = nowOnline;
      device.emit('netInfo.networkStatusDidChange', state());
    },
    answers: { RNCNetInfo: { getCurrentState: state } },
  };
}
