import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { Platform, Share } from 'react-native';
import { openLink } from '../links';
import type { FileViewer } from './types';

const GRANT_READ_URI_PERMISSION = 1;

export const fileViewer: FileViewer = {
  async openLocal(uri, type) {
    try {
      // On an iPhone the preview of a file is part of the share sheet.
      if (Platform.OS === 'ios') await Share.share({ url: uri });
      else
        await startActivityAsync('android.intent.action.VIEW', {
          data: new File(uri).contentUri,
          type,
          flags: GRANT_READ_URI_PERMISSION,
        });
      return true;
    } catch {
      return false;
    }
  },
  openStored: openLink,
};
