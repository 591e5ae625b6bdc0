/*
 * Opens Expo's document picker and reduces its assets to `PickedFile` records. After a cancel
 * `assets` is null, so the result is undefined.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type { DocumentPicker } from './types';

export const pick: DocumentPicker['pick'] = async (types, multiple = true) => {
  const { assets } = await getDocumentAsync({ type: types, multiple, base64: false });
  return assets?.map(({ name, mimeType, uri }) => ({
    name,
    type: mimeType || 'application/octet-stream',
    uri,
  }));
};
