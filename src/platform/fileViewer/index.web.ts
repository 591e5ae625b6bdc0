import { openLink } from '../links';
import type { FileViewer } from './types';

/** Types that cannot carry a script: it would run with the app's rights, since a local file has the page's origin. */
const SHOWN_IN_PLACE = /^(image\/(?!svg)|audio\/|video\/|application\/pdf$)/;

export const fileViewer: FileViewer = {
  async openLocal(uri, contentType) {
    const bytes = await fetch(uri).then(
      (file) => file.blob(),
      () => undefined,
    );
    if (!bytes) return false;
    const type = SHOWN_IN_PLACE.test(contentType) ? contentType : 'application/octet-stream';
    window.open(URL.createObjectURL(new Blob([bytes], { type })), '_blank', 'noopener');
    return true;
  },
  openStored: openLink,
};
