import { Linking } from 'react-native';

/** Only the digits and a leading plus reach the dialer: "*", "#" and "," would make it do more than call. */
export async function openDialer(phoneNumber: string): Promise<boolean> {
  const number = phoneNumber.replace(/[^\d+]/g, '').replace(/(?!^)\+/g, '');
  if (!/\d/.test(number)) return false;
  try {
    await Linking.openURL(`tel:${number}`);
    return true;
  } catch {
    return false;
  }
}
