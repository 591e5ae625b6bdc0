import type { PhoneProofService } from './types';

const loadSdk = () => import('@react-native-firebase/auth');

const WRONG_CODE = ['auth/invalid-verification-code', 'auth/session-expired', 'auth/code-expired'];

export const phoneProof: PhoneProofService = {
  async sendCode(phoneNumber) {
    const sdk = await loadSdk();
    const auth = sdk.getAuth();
    // A session left behind by a killed app must not pass for this proof.
    if (auth.currentUser) await sdk.signOut(auth);
    const { verificationId } = await sdk.signInWithPhoneNumber(auth, phoneNumber);
    // Android may sign in by itself, at once or when it has read the SMS, which uses the code up.
    const provedUser = () => (auth.currentUser?.phoneNumber === phoneNumber ? auth.currentUser : null);
    // We don't use the SDK's own `confirm`: on Android it forgets the earlier SMS when a resend fails.
    const signInWith = async (code: string) =>
      (await sdk.signInWithCredential(auth, sdk.PhoneAuthProvider.credential(verificationId, code))).user;
    const provedAtOnce = provedUser();

    return {
      token: provedAtOnce ? await sdk.getIdToken(provedAtOnce) : undefined,
      async confirm(code) {
        try {
          return await sdk.getIdToken(provedUser() ?? (await signInWith(code)));
        } catch (error) {
          if (WRONG_CODE.includes((error as { code?: string }).code ?? '')) return null;
          throw error;
        }
      },
    };
  },

  async signOut() {
    try {
      const sdk = await loadSdk();
      if (sdk.getAuth().currentUser) await sdk.signOut(sdk.getAuth());
    } catch {
      console.warn('The session of the phone proof was not signed out');
    }
  },
};
