import type { SocialOutcome } from './types';

export async function askFacebook(): Promise<SocialOutcome> {
  const { requestTrackingPermissionsAsync } = await import('expo-tracking-transparency');
  // Without this permission an iPhone gets a limited login, which has no access token. Android grants it unasked.
  if (!(await requestTrackingPermissionsAsync()).granted) return 'untracked';

  const { AccessToken, GraphRequest, GraphRequestManager, LoginManager, Settings } =
    await import('react-native-fbsdk-next');
  // The SDK is off until somebody chooses Facebook, and refuses every request until then.
  Settings.initializeSDK();
  // Before iOS 17 the SDK does not look the permission up by itself.
  await Settings.setAdvertiserTrackingEnabled(true);
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
  if (isCancelled) return 'cancelled';
  const accessToken = (await AccessToken.getCurrentAccessToken())?.accessToken;
  if (!accessToken) return 'refused';

  const askForEmail = () =>
    new Promise<string | undefined>((resolve, reject) => {
      const request = new GraphRequest(
        'me',
        { accessToken, parameters: { fields: { string: 'email' } } },
        (error, me) => (error || !me ? reject(error) : resolve(me.email as string | undefined)),
      );
      new GraphRequestManager().addRequest(request).start();
    });
  // The SDK needs its copy of the token to ask for the email, and would keep it for good, past our sign-out too.
  const email = askForEmail().finally(() => LoginManager.logOut());
  email.catch(() => {}); // A sign-up never reads the email, and then nobody else would catch a failure.
  return { credentials: { access_token: accessToken }, readEmail: () => email };
}
