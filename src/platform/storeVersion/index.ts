import { applicationId } from 'expo-application';
import { Platform } from 'react-native';

/** The newest version that the phone's own store offers. */
export async function latestStoreVersion(): Promise<string | undefined> {
  if (Platform.OS === 'ios') {
    const response = await fetch(`https://itunes.apple.com/lookup?bundleId=${applicationId}`);
    return ((await response.json()) as { results?: { version?: string }[] }).results?.[0]?.version;
  }
  // The Play Store has no public lookup; its page carries the version among its data.
  const response = await fetch(`https://play.google.com/store/apps/details?id=${applicationId}&hl=en`);
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await response.text())?.[1];
}
