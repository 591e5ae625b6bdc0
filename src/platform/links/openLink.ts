import { Linking } from 'react-native';
import { BuildConfig } from '@/foundation/config/BuildConfig';

/** Addresses of the back end need no https: the local one has none, and serves stand-ins for outside pages. */
const isOfBackend = (address: string) =>
  !!BuildConfig.BASE_URL && address.startsWith(`${BuildConfig.BASE_URL}/`);

/**
 * Opens an https address outside the app. Gives false for any other address, or if no app opens it. `orHttp`
 * allows http too, for the links of notifications and banners.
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
