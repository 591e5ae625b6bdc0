import type { Dispatch } from 'redux';
import {
  endSession,
  setIsLoggedInFalse,
  setIsLoggedInTrue,
  setUserRole,
} from '@/features/accounts/state/sessionActions';
import { sessionVerdict, type Verdict } from '@/features/accounts/state/sessionVerdict';
import { chatSignOut } from '@/features/chat/state/chatSignIn';
import { removeSessionKeys, saveDeviceTokenToDB } from '@/foundation/api/AuthApi';
import { now } from '@/foundation/clock';
import { parseJson } from '@/foundation/format/parseJson';
import { setDoubt } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { keptDoubts } from '@/foundation/storage/keptDoubts';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { AccountClaims } from '@/records';

/** How long we wait for the server to say whether the session is still good. */
const PATIENCE_MS = 5000;

/** The phone's clock may be wrong, so the server is asked before a session ends. Its answer corrects the clock. */
async function isOver({ exp, auth }: AccountClaims) {
  // An end that cannot be read counts as passed.
  const hasPassed = () => !(exp * 1000 > now());
  if (!hasPassed()) return false;
  const patience = new Promise<Verdict>((resolve) => setTimeout(() => resolve('unknown'), PATIENCE_MS));
  const verdict = await Promise.race([sessionVerdict(auth), patience]);
  return verdict === 'refused' || (verdict !== 'accepted' && hasPassed());
}

/** Signs the stored account in again, or out when its time is over. */
export async function restoreSession(dispatch: Dispatch) {
  try {
    const [stored, token, doubts] = await Promise.all([
      deviceStorage.get('accountInfo'),
      sessionToken.get(),
      keptDoubts.get(),
    ]);
    const account = parseJson<AccountClaims>(stored);
    if (token && account && !(await isOver(account))) {
      for (const [key, doubt] of Object.entries(doubts)) dispatch(setDoubt({ key, doubt }));
      dispatch(setUserRole(account.auth));
      dispatch(setIsLoggedInTrue());
      saveDeviceTokenToDB({ id_token: token });
      return;
    }
    dispatch(setIsLoggedInFalse());
    if (account) return void dispatch(endSession());
    // After a sign-out without a connection, the chat service still sends the last user's notifications.
    dispatch(chatSignOut.request());
    // A guest must not find what a user has left: an iPhone's keychain outlives the app, which can also be killed
    // between two writes.
    await Promise.all([token && sessionToken.remove(), removeSessionKeys()]);
  } catch {
    console.warn('The stored session could not be read');
    dispatch(setIsLoggedInFalse());
  }
}
