import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { middleCrop } from './middleCrop';
import type { PickImage } from './types';

export const pickImage: PickImage = async (source, size) => {
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted)
    return { outcome: 'cameraRefused' };

  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({ allowsEditing: true, aspect: [size.width, size.height] });
  const picture = assets?.[0];
  if (!picture) return { outcome: 'left' };

  try {
    // An iPhone's crop screen does not keep to the shape when the picture is smaller than its frame.
    const image = await ImageManipulator.manipulate(picture.uri)
      .crop(middleCrop(picture, size))
      .resize(size)
      .renderAsync();
    const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    return { outcome: 'picked', path: uri };
  } catch {
    return { outcome: 'unreadable' };
  }
};
