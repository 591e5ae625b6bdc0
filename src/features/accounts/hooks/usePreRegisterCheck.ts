import { ownFailureText } from '@/foundation/api';
import type { PreRegisterValidateRequest } from '@/records';
import { useWrite } from '@/store/useWrite';
import { isFree, preRegisterValidate } from '../state/preRegisterValidate';

const request = (asked: PreRegisterValidateRequest, _onVerdict: (isFree: boolean) => void) =>
  preRegisterValidate.request(asked);

/** Asks whether a phone number or an e-mail address is still free. If the check fails, only a toast says so. */
export function usePreRegisterCheck() {
  const { send, busy } = useWrite(
    { ...preRegisterValidate, request },
    {
      onSuccess: (answer, [asked, onVerdict]) => onVerdict(isFree(asked, answer)),
      errorText: ownFailureText,
    },
  );
  return { ask: send, isChecking: busy };
}
