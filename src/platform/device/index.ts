/*
 * Tells the app about its phone and version, and restarts it through Expo. Without a native
 * version it gives that of `package.json`.
 */
import { reloadAppAsync } from 'expo';
import { nativeApplicationVersion } from 'expo-application';
import { hide } from 'expo-splash-screen';
import { Platform } from 'react-native';
import { version } from '../../../package.json';
import type { Device } from './types';

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  platformCode: Platform.OS === 'android' ? 1 : 2,
  appVersion: nativeApplicationVersion ?? version,
  restartApp: () => void reloadAppAsync(),
  hideSplash: () => hide(),
};
