import assert from 'node:assert/strict';
import { existsSync, readFileSync } from 'node:fs';
import { test } from 'node:test';
import { autolinking, linkedExpoPackages, linkedLibraries } from '../build/autolinking';
import { PROJECTS } from '../build/files';

/** The permissions, each with what the app needs it for. Block any other in `app.config.ts`. */
const ANDROID_PERMISSIONS = {
  ACCESS_NETWORK_STATE: 'the notice of a lost network',
  ACCESS_WIFI_STATE: 'the notice of a lost network',
  BLUETOOTH: 'calls over a headset',
  CAMERA: 'pictures and video calls',
  INTERNET: 'everything',
  MODIFY_AUDIO_SETTINGS: 'the loudspeaker in a call',
  POST_NOTIFICATIONS: 'pushes',
  READ_EXTERNAL_STORAGE: 'picking a picture, up to Android 12',
  RECORD_AUDIO: 'calls',
  VIBRATE: 'pushes',
  WAKE_LOCK: 'pushes that arrive in the background',
  WRITE_EXTERNAL_STORAGE: 'taking a picture, up to Android 9, and saving a report, up to 12',
};

const IOS_PROMPTS = [
  'NSCameraUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSPhotoLibraryAddUsageDescription',
  'NSPhotoLibraryUsageDescription',
  'NSUserTrackingUsageDescription',
];

const read = (file: string) => readFileSync(file, 'utf8');
const generated = (file: string) => read(`${PROJECTS}/${file}`);
const pairsIn = (file: string, pattern: RegExp): Record<string, string> =>
  Object.fromEntries([...generated(file).matchAll(pattern)].map(([, key, text]) => [key, text]));

// This test misses what the libraries' own dependencies add: only Gradle knows that.
test('Android asks for exactly the permissions that the app uses', () => {
  const entries = [...linkedLibraries('android'), ...linkedExpoPackages('android')]
    .map((root) => `${root}/android/src/main/AndroidManifest.xml`)
    .filter(existsSync)
    .map(read)
    .concat(generated('android/app/src/main/AndroidManifest.xml'))
    .flatMap((manifest) => manifest.match(/<uses-permission[^>]*>/g) ?? []);
  const nameOf = (entry: string) => /android:name="(?:android\.permission\.)?([^"]+)"/.exec(entry)?.[1];
  const blocked = entries.filter((entry) => entry.includes('tools:node="remove"')).map(nameOf);
  const asked = new Set(entries.map(nameOf).filter((name) => !blocked.includes(name)));

  assert.deepEqual([...asked].sort(), Object.keys(ANDROID_PERMISSIONS).sort());
});

test('Android leaves out the screen sharing of the video engine, and its foreground service', () => {
  const excluded = /exclude group: "io.agora.rtc", module: "(.+)"/.exec(
    generated('android/app/build.gradle'),
  );
  const engine = read('node_modules/react-native-agora/android/build.gradle');
  assert.ok(engine.includes(`io.agora.rtc:${excluded?.[1]}:`));
});

test('Android has a picture for its notifications, as the bitmap that it needs', () => {
  const picture = /large_notification_icon" android:resource="@mipmap\/(\w+)"/.exec(
    generated('android/app/src/main/AndroidManifest.xml'),
  )?.[1];
  assert.ok(existsSync(`${PROJECTS}/android/app/src/main/res/mipmap-xxhdpi/${picture}.webp`));
  assert.ok(!existsSync(`${PROJECTS}/android/app/src/main/res/mipmap-anydpi-v26/${picture}.xml`));
});

test('the placeholders of the service files hold keys with which Firebase lets the app start', () => {
  for (const [file, pattern] of [
    ['ios/Vireta/GoogleService-Info.plist', /<key>API_KEY<\/key><string>([^<]*)/],
    ['android/app/google-services.json', /"current_key": "([^"]*)/],
  ] as const)
    assert.match(pattern.exec(generated(file))![1]!, /^A[\w-]{38}$/, 'Firebase ends the app');
});

test('iOS asks for exactly what the app uses, in our own words and in both languages', () => {
  const declared = pairsIn('ios/Vireta/Info.plist', /<key>(\w+UsageDescription)<\/key>\s*<string>([^<]*)/g);
  const textsIn = (language: string) =>
    pairsIn(
      `ios/Vireta/Supporting/${language}.lproj/InfoPlist.strings`,
      /(\w+UsageDescription)"? = "(.*)";/g,
    );

  assert.deepEqual(Object.keys(declared).sort(), IOS_PROMPTS);
  assert.deepEqual(textsIn('en'), declared);
  for (const prompt of IOS_PROMPTS) assert.match(textsIn('ar')[prompt] ?? '', /\p{Script=Arabic}/u, prompt);
});

test('iOS has the scene manifest without which it would not launch', () => {
  assert.match(generated('ios/Vireta/Info.plist'), /<key>UIApplicationSceneManifest<\/key>/);
});

test('both native projects have the build number from the environment', () => {
  assert.match(generated('android/app/build.gradle'), /versionCode 7\b/);
  assert.match(generated('ios/Vireta/Info.plist'), /<key>CFBundleVersion<\/key>\s*<string>7<\/string>/);
});

test('no native package is installed twice', () => {
  // The command succeeds whatever it finds, so we read its answer.
  assert.deepEqual(autolinking<{ duplicates: unknown[] }>('verify', '--platform', 'native').duplicates, []);
});

test('iOS bundles the theme that the support service is told to use', () => {
  assert.match(generated('ios/Vireta.xcodeproj/project.pbxproj'), /CustomTheme\.plist in Resources/);
});
