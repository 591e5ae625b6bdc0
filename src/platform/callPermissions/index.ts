import { Platform } from 'react-native';
import type { IsRefused } from './types';

// On Android the package also says "prompt" for a permission that was refused.
const REFUSALS = Platform.OS === 'android' ? ['denied', 'prompt'] : ['denied'];

export const isRefused: IsRefused = async (name) => {
  const { permissions } = await import('react-native-webrtc');
  return REFUSALS.includes(String(await permissions.query({ name })));
};
