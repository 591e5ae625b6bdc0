import type { Device } from '../native/Device';
import { SharedObject } from '../native/expoClasses';

const BYTES = 'the bytes of a snapshot';
const asUri = (path: string) => path.replace(/^\//, 'file:///');

/** The picture of a view, the share sheet, and the phone's photos. */
export function playSnapshots({ os, outside }: Device) {
  const photos: string[] = [];
  const user = { allowsSaving: true };

  class Asset extends SharedObject {
    static async create(uri: string) {
      if (!outside.has(uri)) throw new Error('No such file');
      photos.push(outside.get(uri)!);
    }
  }

  return {
    photos,
    user,
    filesLeft: () => [...outside].filter(([, content]) => content === BYTES).map(([uri]) => uri),
    answers: {
      RNViewShot: {
        async captureRef(_view: number, { result }: { result: string }) {
          if (result === 'data-uri') return `data:image/jpeg;base64,${btoa(BYTES)}`;
          const path = `${os === 'ios' ? '' : 'file://'}/cache/snapshot.jpg`;
          outside.set(asUri(path), BYTES);
          return path;
        },
        releaseCapture: (path: string) => void outside.delete(asUri(path)),
      },
      RNShare: {
        getConstants: () => ({}),
        /**
         * The user always closes the sheet without sharing. By then Android has
         * written a file, and so has an iPhone if there is a `filename`.
         */
        async open({ filename }: { filename?: string }) {
          if (os === 'ios' && filename) outside.set(`file:///tmp/${filename}`, BYTES);
          if (os === 'android') outside.set(`file:///cache/Download/${filename}.jpg`, BYTES);
          return { success: false, message: 'CANCELED' };
        },
      },
      ExpoMediaLibraryNext: {
        Asset,
        Album: SharedObject,
        Query: SharedObject,
        requestPermissionsAsync: async () => ({ granted: user.allowsSaving }),
      },
    },
  };
}
