import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import { cropFor } from './cropFor';
import type { PickImage } from './types';

export const pickImage: PickImage = async (source, frame) => {
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted)
    return { outcome: 'cameraRefused' };

  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  // An iPhone crops to a square only, which would cut a document.
  const { assets } = await launch(
    frame.anyShape
      ? { allowsEditing: Platform.OS !== 'ios' }
      : { allowsEditing: true, aspect: [frame.width, frame.height] },
  );
  const picture = assets?.[0];
  if (!picture) return { outcome: 'left' };

  try {
    // An iPhone's crop screen does not keep to the shape when the picture is smaller than its frame.
    const { part, size } = cropFor(picture, frame);
    const image = await ImageManipulator.manipulate(picture.uri).crop(part).resize(size).renderAsync();
    const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    return { outcome: 'picked', path: uri };
  } catch {
    return { outcome: 'unreadable' };
  }
};
