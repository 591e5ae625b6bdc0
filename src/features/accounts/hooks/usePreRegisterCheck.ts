import { ownFailureText } from '@/foundation/api';
import type { PreRegisterValidateRequest } from '@/records';
import { useWrite } from '@/store/useWrite';
import { isFree, preRegisterValidate } from '../state/preRegisterValidate';

const request = (asked: PreRegisterValidateRequest, _onVerdict: (isFree: boolean) => void) =>
  preRegisterValidate.request(asked);

/** Asks whether a number or an e-mail address is still free. A failed check is shown and has no verdict. */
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
