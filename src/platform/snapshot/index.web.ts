import type { View } from 'react-native';
import { captureAsAddress, FILE_NAME } from './capture';
import type { Snapshot } from './types';

async function download(view: View) {
  const href = await captureAsAddress(view);
  Object.assign(document.createElement('a'), { href, download: `${FILE_NAME}.jpg` }).click();
}

/** A download stands in for both the share sheet and the photos. */
export const snapshot: Snapshot = {
  share: download,
  save: (view) => download(view).then(() => 'saved'),
  forgetShared() {},
};
