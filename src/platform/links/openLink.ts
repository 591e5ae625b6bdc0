import { Linking } from 'react-native';
import { BuildConfig } from '@/foundation/config/BuildConfig';

/** The local back end has no https, and plays pages of outside services. */
const isOfBackend = (address: string) =>
  !!BuildConfig.BASE_URL && address.startsWith(`${BuildConfig.BASE_URL}/`);

/**
 * Opens an https address outside the app; false for any other address, or when nothing takes it. `orHttp`: what a push,
 * a notification or a banner names may be an http address too.
 */
export async function openLink(address: string, { orHttp = false } = {}): Promise<boolean> {
  const isWebPage = (orHttp ? /^https?:\/\/\S+$/i : /^https:\/\/\S+$/i).test(address);
  if (!isWebPage && !isOfBackend(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
