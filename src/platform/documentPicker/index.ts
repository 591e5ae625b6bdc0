import { Directory, File, Paths } from 'expo-file-system';
import { pick } from './pick';
import type { DocumentPicker, PickedFile } from './types';

export type { PickedFile };

/** The folders of the app's cache in which the pickers leave their copies. */
const FOLDERS = ['DocumentPicker', 'ImagePicker', 'ImageManipulator'];

export const documentPicker: DocumentPicker = {
  pick,
  async sizeOf({ uri }) {
    const file = new File(uri);
    if (!file.exists) throw new Error('The file is gone');
    return file.size;
  },
  // We give no Blob, which would bring its own content type and pass through the script thread as base64.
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
