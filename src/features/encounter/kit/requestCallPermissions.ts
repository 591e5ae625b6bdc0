import { PermissionsAndroid } from 'react-native';

/** Asks for camera and microphone in one go. The call goes on whatever the answer: one can still listen. */
export async function requestCallPermissions() {
  const { CAMERA, RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;
  try {
    const answers = await PermissionsAndroid.requestMultiple([CAMERA, RECORD_AUDIO]);
    const isGranted = Object.values(answers).every((answer) => answer === PermissionsAndroid.RESULTS.GRANTED);
    console.info(isGranted ? 'You can use the cameras & mic' : 'Permission denied');
  } catch {
    console.warn('The call permissions could not be asked for');
  }
}
