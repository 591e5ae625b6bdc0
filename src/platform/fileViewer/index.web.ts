import { BuildConfig } from '@/foundation/config/BuildConfig';
import { openLink } from '../links';
import type { FileViewer } from './types';

/** Nothing that can carry a script: a local file opens under the page's own origin. */
const SHOWN_IN_PLACE = /^(image\/(?!svg)|audio\/|video\/|application\/pdf$)/;

function openTab(address: string) {
  window.open(address, '_blank', 'noopener');
  return true;
}

export const fileViewer: FileViewer = {
  async openLocal(uri, contentType) {
    const bytes = await fetch(uri).then(
      (file) => file.blob(),
      () => undefined,
    );
    const type = SHOWN_IN_PLACE.test(contentType) ? contentType : 'application/octet-stream';
    return !!bytes && openTab(URL.createObjectURL(new Blob([bytes], { type })));
  },
  // The local back end alone may do without https.
  openStored: async (url) => (url.startsWith(`${BuildConfig.BASE_URL}/`) ? openTab(url) : openLink(url)),
};
