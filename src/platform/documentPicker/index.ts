import { Directory, File, Paths } from 'expo-file-system';
import { pick } from './pick';
import type { DocumentPicker, PickedFile } from './types';

export type { PickedFile };

/** Where the pickers leave their copies, in the app's cache. */
const FOLDERS = ['DocumentPicker', 'ImagePicker', 'ImageManipulator'];

export const documentPicker: DocumentPicker = {
  pick,
  async sizeOf({ uri }) {
    const file = new File(uri);
    if (!file.exists) throw new Error('The file is gone');
    return file.size;
  },
  // Not a Blob: that would bring a content type of its own, and pass through the script thread as base64.
  contentOf: async ({ uri }) => new File(uri).bytes(),
  forgetPicked() {
    try {
      for (const folder of FOLDERS.map((name) => new Directory(Paths.cache, name)))
        if (folder.exists) folder.delete();
    } catch {
      console.warn('Picked files stay in the cache');
    }
  },
};
