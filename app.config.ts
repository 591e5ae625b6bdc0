import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  IOSConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withGradleProperties,
  withXcodeProject,
} from 'expo/config-plugins';
import prompts from './native/prompts.json';
import { version } from './package.json';

const APP_ID = 'com.ostrana.vireta.app';
const { env } = process;

const FACES = [
  ['Almarai-Regular', 'almarai/400Regular/Almarai_400Regular', 400],
  ['Almarai-Bold', 'almarai/700Bold/Almarai_700Bold', 700],
  ['Montserrat-Regular', 'montserrat/400Regular/Montserrat_400Regular', 400],
  ['Montserrat-SemiBold', 'montserrat/600SemiBold/Montserrat_600SemiBold', 600],
  ['Montserrat-Bold', 'montserrat/700Bold/Montserrat_700Bold', 700],
] as const;
const fontFile = (name: string) => `./node_modules/@expo-google-fonts/${name}.ttf`;

// With this placeholder the native projects can be generated. A real build sets its own: see `.env.example`.
const facebookAppId = env.EXPO_PUBLIC_FACEBOOK_APP_ID || '000000000000000';

/** The app stores accept each build number only once. */
const buildNumber = env.BUILD_NUMBER || '1';

const config: ExpoConfig = {
  name: 'Vireta',
  slug: 'vireta',
  version,
  scheme: 'demo',
  orientation: 'portrait',
  icon: './native/icon.png',
  experiments: { reactCompiler: true },
  locales: { en: { ios: prompts.en }, ar: { ios: prompts.ar } },
  web: { bundler: 'metro', output: 'single', favicon: './native/icon.png' },
  android: {
    package: APP_ID,
    versionCode: Number(buildNumber),
    googleServicesFile: env.GOOGLE_SERVICES_JSON || './native/google-services.json',
    adaptiveIcon: { foregroundImage: './native/icon.png' },
    // The native template and the SDKs ask for these permissions; the app needs none of them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber,
    appleTeamId: env.APPLE_TEAM_ID,
    googleServicesFile: env.GOOGLE_SERVICE_INFO_PLIST || './native/GoogleService-Info.plist',
    entitlements: { 'com.apple.developer.applesignin': ['Default'] },
    infoPlist: {
      ...prompts.en,
      CFBundleLocalizations: ['en', 'ar'],
      // 'audio' lets a call go on while the user looks something up in another app.
      UIBackgroundModes: ['remote-notification', 'audio'],
    },
  },
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          // Built with Xcode 27, an app without a scene manifest does not launch.
          enableSceneSupport: true,
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBAuth', 'RNFBMessaging'],
        },
      },
    ],
    [
      'expo-font',
      {
        // Each font must be declared as a family. Otherwise Android falls back to its own font at some weights.
        android: {
          fonts: FACES.map(([fontFamily, file, weight]) => ({
            fontFamily,
            fontDefinitions: [{ path: fontFile(file), weight }],
          })),
        },
        ios: { fonts: FACES.map(([, file]) => fontFile(file)) },
      },
    ],
    ['expo-splash-screen', { image: './native/splash.png', imageWidth: 120, backgroundColor: '#FFFFFF' }],
    // Android draws only the outline of a notification's icon. So
    // it gets the mark on a transparent ground, not the app's icon.
    ['expo-notifications', { icon: './native/splash.png', sounds: ['./native/doorbell.wav'] }],
    // This plugin gets no options: `microphonePermission: false` would take the microphone from the whole app.
    'expo-image-picker',
    // Without this option it would ask to read all pictures, videos and sound; the app only saves a picture.
    ['expo-media-library', { granularPermissions: [] }],
    ['react-native-maps', { androidGoogleMapsApiKey: env.EXPO_PUBLIC_GOOGLE_MAP_CLIENT_ID || 'placeholder' }],
    ['expo-secure-store', { faceIDPermission: false }],
    '@react-native-community/datetimepicker',
    // With static frameworks `pod install` refuses Firebase's Swift packages.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    '@react-native-firebase/auth',
    '@react-native-firebase/messaging',
    '@react-native-google-signin/google-signin',
    [
      'react-native-fbsdk-next',
      {
        appID: facebookAppId,
        clientToken: env.FACEBOOK_CLIENT_TOKEN || 'placeholder',
        displayName: 'Vireta',
        scheme: `fb${facebookAppId}`,
      },
    ],
  ],
};

/** The video engine brings screen sharing along, and with it a foreground service that the app has no use for. */
const withoutScreenSharing = (app: ExpoConfig) =>
  withAppBuildGradle(app, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      tag: 'without-screen-sharing',
      src: mod.modResults.contents,
      newSrc: 'configurations.configureEach { exclude group: "io.agora.rtc", module: "full-screen-sharing" }',
      anchor: /^dependencies \{/m,
      offset: 0,
      comment: '//',
    }).contents;
    return mod;
  });

/** The support service's SDK looks for its theme among the app's resources. */
const withSupportTheme = (app: ExpoConfig) =>
  withXcodeProject(app, (mod) => {
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      project: mod.modResults,
      filepath: '../native/CustomTheme.plist',
      groupName: mod.modRequest.projectName!,
      isBuildFile: true,
    });
    return mod;
  });

/**
 * Sets the picture beside a notification's text. The launcher's
 * own icon will not do: Android draws only a bitmap here.
 */
const withNotificationPicture = (app: ExpoConfig) =>
  withAndroidManifest(app, (mod) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults),
      'expo.modules.notifications.large_notification_icon',
      '@mipmap/ic_launcher_foreground',
      'resource',
    );
    return mod;
  });

/**
 * By default Android ends the app's storage at 6 MB. The chat's
 * cache alone takes up to 64 MB, and the session lies there too.
 */
const withRoomForChats = (app: ExpoConfig) =>
  withGradleProperties(app, (mod) => {
    mod.modResults.push({ type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '128' });
    return mod;
  });

export default withRoomForChats(withNotificationPicture(withoutScreenSharing(withSupportTheme(config))));
