import { Platform } from 'react-native';
import type { IsRefused } from './types';

// Android calls a refusal "prompt" too.
const REFUSALS = Platform.OS === 'android' ? ['denied', 'prompt'] : ['denied'];

export const isRefused: IsRefused = async (name) => {
  const { permissions } = await import('react-native-webrtc');
  return REFUSALS.includes(String(await permissions.query({ name })));
};
