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

/** So long may the server take to say that the phone's clock is wrong. */
const PATIENCE_MS = 5000;

/** A clock that is off ends no session: the server is asked, and its answer corrects the clock. */
async function isOver({ exp, auth }: AccountClaims) {
  // One that cannot be read has passed.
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
    // A sign-out without a connection has left the chat's pushes running.
    dispatch(chatSignOut.request());
    // An iPhone's keychain outlives the app, and the app can be killed between two writes: a guest inherits nothing.
    await Promise.all([token && sessionToken.remove(), removeSessionKeys()]);
  } catch {
    console.warn('The stored session could not be read');
    dispatch(setIsLoggedInFalse());
  }
}
