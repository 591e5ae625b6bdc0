import { Refusal } from '../refusals';
import type { Account, State } from './State';

/** The promotion code, if this account may use it now. This does not use it up. */
export function usableCode(state: State, account: Account, typed: string) {
  const code = state.promotionCodes.find((known) => known.code === typed.trim().toUpperCase());
  if (!code)
    throw new Refusal('invalid', { en: 'This code is not valid.', ar: 'هذا الرمز غير صالح.' }, 40501);
  if (code.expiresAt <= Date.now()) {
    throw new Refusal('invalid', { en: 'This code has expired.', ar: 'انتهت صلاحية هذا الرمز.' }, 40500);
  }
  if (code.onceForEachAccount ? code.usedBy.includes(account.id) : code.usedBy.length > 0) {
    throw new Refusal(
      'invalid',
      { en: 'This code has already been used.', ar: 'سبق استخدام هذا الرمز.' },
      40502,
    );
  }
  return code;
}
