import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { PhoneProof, PhoneProofConfirm, PhoneProofHandle, PhoneProofStart } from '@/records';
import type { PhoneProofService } from './types';

/** Null when the stand-in refuses what was sent. */
async function post<Answer>(step: string, body: PhoneProofStart | PhoneProofConfirm): Promise<Answer | null> {
  const response = await fetch(`${BuildConfig.BASE_URL}/dev/phone/${step}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    signal: AbortSignal.timeout(30_000),
  });
  if (response.status === 400) return null;
  if (!response.ok) throw new Error(`The phone stand-in answered ${response.status}`);
  return response.json();
}

export const phoneProof: PhoneProofService = {
  async sendCode(phoneNumber) {
    const handle = await post<PhoneProofHandle>('start', { phoneNumber });
    if (!handle) throw new Error('Not a phone number');
    return {
      confirm: async (code) => (await post<PhoneProof>('confirm', { ...handle, code }))?.idToken ?? null,
    };
  },
  // The stand-in keeps no session.
  signOut: async () => {},
};
