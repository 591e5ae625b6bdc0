import type { Device } from '../native/Device';

const PICKED = { uri: 'file:///cache/picked.jpg', width: 800, height: 600 };
const CROPPED = 'file:///cache/cropped.jpg';

/** The user always picks the same picture. */
export function playImagePicker({ outside }: Device) {
  outside.set(CROPPED, 'the bytes of a picture');
  const pick = () => ({ canceled: false, assets: [PICKED] });
  const edits = {
    crop: () => edits,
    resize: () => edits,
    renderAsync: async () => ({ saveAsync: async () => ({ uri: CROPPED }) }),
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
