import { alert } from '../alert';
import { direction } from '../direction';
import type { Links, ShareText } from './types';

export { openDialer } from './openDialer';
export { openLink } from './openLink';

/** No link opens the app in a browser. To try one, add it to the address as `?link=`, or send the event "link". */
export const links: Links = {
  getLaunchAddress: async () => new URLSearchParams(window.location.search).get('link'),
  onAddress(listener) {
    const onLink = (event: Event) => listener(String((event as CustomEvent).detail));
    window.addEventListener('link', onLink);
    return () => window.removeEventListener('link', onLink);
  },
};

/** Some browsers on a computer have no share sheet. There an alert shows what would be shared. */
export const shareText: ShareText = async (text) => {
  if (!navigator.share) {
    const button = direction.isRTL ? 'حسناً' : 'OK';
    await new Promise<void>((onPress) => alert(text, undefined, [{ text: button, onPress }]));
    return { shared: false };
  }
  return navigator.share({ text }).then(
    () => ({ shared: true }),
    (error: Error) => ({ shared: false, failure: error.name === 'AbortError' ? undefined : error.message }),
  );
};
