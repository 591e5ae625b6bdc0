import type { Device } from '../native/Device';

const PICKED = { uri: 'file:///cache/ImagePicker/picked.jpg', width: 800, height: 600 };
const CROPPED = 'file:///cache/ImageManipulator/cropped.jpg';

/** The user always picks the same picture. */
export function playImagePicker({ outside }: Device) {
  const written = (uri: string) => outside.set(uri, 'the bytes of a picture') && { uri };
  const pick = () => ({ canceled: false, assets: [{ ...PICKED, ...written(PICKED.uri) }] });
  const edits = {
    crop: () => edits,
    resize: () => edits,
    renderAsync: async () => ({ saveAsync: async () => written(CROPPED) }),
  };
  return {
    answers: {
      ExponentImagePicker: {
        requestCameraPermissionsAsync: () => ({ granted: true }),
        launchCameraAsync: pick,
        launchImageLibraryAsync: pick,
      },
      ExpoImageManipulator: { manipulate: () => edits },
    },
  };
}
