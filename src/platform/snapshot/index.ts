import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { captureAsAddress, captureAsFile, FILE_NAME } from './capture';
import type { Snapshot } from './types';

export const snapshot: Snapshot = {
  async share(view, words) {
    const [url, { default: Share }] = await Promise.all([
      captureAsAddress(view),
      import('react-native-share'),
    ]);
    await Share.open({
      ...words,
      url,
      type: 'image/jpeg',
      failOnCancel: false,
      // Android shares a file, which we name and keep in the app's cache: `forgetShared` finds it there. An iPhone gets
      // no name, or it would write a file too, without an extension and out of our reach.
      ...(Platform.OS === 'android' && { filename: FILE_NAME, useInternalStorage: true }),
    });
  },

  async save(view) {
    const { Asset, requestPermissionsAsync } = await import('expo-media-library');
    if (!(await requestPermissionsAsync(true, [])).granted) return 'refused';
    await captureAsFile(view, (uri) => Asset.create(uri));
    return 'saved';
  },

  forgetShared() {
    try {
      const copy = new File(Paths.cache, 'Download', `${FILE_NAME}.jpg`);
      if (copy.exists) copy.delete();
    } catch {
      console.warn('A shared picture stays in the cache');
    }
  },
};
