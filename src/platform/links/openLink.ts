import { Linking } from 'react-native';

/** Opens an https address outside the app; false for any other address, or when nothing takes it. */
export async function openLink(address: string): Promise<boolean> {
  if (!/^https:\/\/\S+$/i.test(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
