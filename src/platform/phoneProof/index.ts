import type { PhoneProofService } from './types';

const loadSdk = () => import('@react-native-firebase/auth');

const WRONG_CODE = ['auth/invalid-verification-code', 'auth/session-expired', 'auth/code-expired'];

export const phoneProof: PhoneProofService = {
  async sendCode(phoneNumber) {
    const sdk = await loadSdk();
    const auth = sdk.getAuth();
    // A session left behind by a killed app must not pass for this proof.
    if (auth.currentUser) await sdk.signOut(auth);
    const confirmation = await sdk.signInWithPhoneNumber(auth, phoneNumber);

    return {
      async confirm(code) {
        try {
          // Android may have read the SMS and signed in by itself, which uses the code up.
          const user =
            auth.currentUser?.phoneNumber === phoneNumber
              ? auth.currentUser
              : (await confirmation.confirm(code)).user;
          return await sdk.getIdToken(user);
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
