import { Linking, Share } from 'react-native';
import type { Links, ShareText } from './types';

export { openDialer } from './openDialer';
export { openLink } from './openLink';

export const links: Links = {
  getLaunchAddress: () => Linking.getInitialURL(),
  onAddress(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};

export const shareText: ShareText = (message) =>
  Share.share({ message }).then(
    ({ action }) => ({ shared: action === Share.sharedAction }),
    (error: Error) => ({ shared: false, failure: error.message }),
  );
