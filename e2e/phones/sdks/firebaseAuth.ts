import type { PhoneProof, PhoneProofHandle } from '@/records';
import type { Device } from '../native/Device';

export function playFirebaseAuth(device: Device) {
  let phoneNumber: string | undefined;
  let proof: PhoneProof | undefined;

  return {
    answers: {
      NativeRNFBTurboAuth: {
        APP_LANGUAGE: {},
        APP_USER: {},
        signInWithPhoneNumber(_app: string, number: string) {
          phoneNumber = number;
          return device.askStandIn<PhoneProofHandle>('/dev/phone/start', { phoneNumber });
        },
        async signInWithCredential(_app: string, _provider: string, verificationId: string, code: string) {
          proof = await device.askStandIn<PhoneProof>('/dev/phone/confirm', { verificationId, code });
          const userInfo = { code: 'invalid-verification-code', message: 'The code is wrong.' };
          if (!proof) throw Object.assign(new Error(userInfo.message), { userInfo });
          return {
            user: { uid: 'played', phoneNumber, providerData: [], metadata: {} },
            additionalUserInfo: {},
          };
        },
        getIdToken: () => proof?.idToken,
      },
    },
  };
}
