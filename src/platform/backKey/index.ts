import { BackHandler } from 'react-native';
import type { HoldBackKey } from './types';

export const holdBackKey: HoldBackKey = () => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => subscription.remove();
};
