import { File } from 'expo-file-system';
import { pick } from './pick';
import type { DocumentPicker, PickedFile } from './types';

export type { PickedFile };

export const documentPicker: DocumentPicker = {
  pick,
  async sizeOf({ uri }) {
    const file = new File(uri);
    if (!file.exists) throw new Error('The file is gone');
    return file.size;
  },
  // Not a Blob: that would bring a content type of its own, and pass through the script thread as base64.
  contentOf: async ({ uri }) => new File(uri).bytes(),
};
