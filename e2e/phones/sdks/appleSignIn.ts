import { createHash } from 'node:crypto';
import { writeToken } from '../../../backend/model/Tokens';
import { HOUR } from '../../../backend/model/time';
import { buildValues } from '../build/buildValues';
import type { Device } from '../native/Device';
import { socialAccount } from './socialAccount';

export function playAppleSignIn(device: Device) {
  let request = { clientId: '', nonce: '', state: '' };

  const ofIphone = {
    isSupported: true,
    async performRequest() {
      const { token } = await socialAccount(device);
      return { authorizationCode: token, identityToken: token };
    },
  };

  const ofWebPage = {
    isSupported: true,
    Scope: { ALL: 'ALL' },
    ResponseType: { ALL: 'ALL' },
    configure: (sent: typeof request) => void (request = sent),
    async signIn() {
      // Apple's web page knows the id of our service, not that of the app.
      if (request.clientId !== buildValues.EXPO_PUBLIC_APPLE_SERVICE_ID)
        throw new Error('E_SIGNIN_FAILED_ERROR');
      const { token, email } = await socialAccount(device);
      const nonce = createHash('sha256').update(request.nonce).digest('hex');
      return { code: token, state: request.state, id_token: writeToken({ email, nonce }, HOUR) };
    },
  };

  return {
    answers: {
      RNAppleAuthModule: device.os === 'ios' ? ofIphone : null,
      RNAppleAuthModuleAndroid: device.os === 'android' ? ofWebPage : null,
    },
  };
}
