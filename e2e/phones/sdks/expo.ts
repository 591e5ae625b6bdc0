import { createHash, randomUUID } from 'node:crypto';
import app from '../../../app.config';
import { SharedObject } from '../native/expoClasses';

/** Expo's small modules, which hold no state. */
export const playExpo = () => ({
  answers: {
    ExponentConstants: { manifest: JSON.stringify(app), executionEnvironment: 'bare' },
    ExpoApplication: { nativeApplicationVersion: app.version, applicationId: app.android?.package },
    ExpoAsset: { downloadAsync: (url: string) => url },
    ExpoImage: { Image: SharedObject, ViewPrototypes: {} },
    ExpoCrypto: {
      randomUUID: () => randomUUID(),
      digestStringAsync: (algorithm: string, text: string) =>
        createHash(algorithm).update(text).digest('hex'),
    },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },

    // JavaScript only probes for these: Expo's older cores, its apps for developers, and services that we do not use.
    NativeUnimoduleProxy: null,
    NativeModulesProxy: null,
    ExpoModulesCoreJSLogger: null,
    ExpoGo: null,
    EXDevLauncher: null,
    ExpoUpdates: null,
    ExpoObserve: null,
  },
});
