import type { PhoneStorage } from '../../support/storageFor';
import type { Device } from '../native/Device';
import { playAgora } from './agora';
import { playAppleSignIn } from './appleSignIn';
import { playAsyncStorage } from './asyncStorage';
import { playDatePicker } from './datePicker';
import { playDocuments } from './documents';
import { playExpo } from './expo';
import { playExpoFetch } from './expoFetch';
import { playFacebook } from './facebook';
import { playFirebaseApp } from './firebaseApp';
import { playFirebaseAuth } from './firebaseAuth';
import { playFirebaseMessaging } from './firebaseMessaging';
import { playFreshchat } from './freshchat';
import { playGoogleSignIn } from './googleSignIn';
import { playImagePicker } from './imagePicker';
import { playKeepAwake } from './keepAwake';
import { playNetInfo } from './netInfo';
import { playNotifications } from './notifications';
import { playReactNative } from './reactNative';
import { playRenderer } from './renderer';
import { playRichText } from './richText';
import { playSecureStore } from './secureStore';
import { playSentry } from './sentry';
import { playSnapshots } from './snapshots';
import { playStripe } from './stripe';
import { playVideo } from './video';
import { playWebRtc } from './webRtc';
import { playWebSockets } from './webSockets';

/**
 * Each SDK has the `answers` of its native modules. Its other
 * members are what a test may do with the SDK or read from it.
 */
export const playSdks = (device: Device, storage: PhoneStorage) => ({
  agora: playAgora(device),
  appleSignIn: playAppleSignIn(device),
  asyncStorage: playAsyncStorage(device, storage.app),
  datePicker: playDatePicker(device),
  documents: playDocuments(device),
  expo: playExpo(),
  expoFetch: playExpoFetch(device),
  facebook: playFacebook(device),
  firebaseApp: playFirebaseApp(),
  firebaseAuth: playFirebaseAuth(device),
  firebaseMessaging: playFirebaseMessaging(device),
  freshchat: playFreshchat(device),
  googleSignIn: playGoogleSignIn(device),
  imagePicker: playImagePicker(device),
  keepAwake: playKeepAwake(),
  netInfo: playNetInfo(device),
  notifications: playNotifications(device),
  reactNative: playReactNative(device),
  renderer: playRenderer(device),
  richText: playRichText(device),
  secureStore: playSecureStore(storage.secure),
  sentry: playSentry(),
  snapshots: playSnapshots(device),
  stripe: playStripe(device),
  video: playVideo(),
  webRtc: playWebRtc(device),
  webSockets: playWebSockets(device),
});
