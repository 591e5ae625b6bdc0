import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { showToast } from '@/components/Toast';
import { failureText } from '@/foundation/api';
import type { PreRegisterValidateRequest } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useOutcome } from '@/store/useOutcome';
import {
  preRegisterValidateAction,
  preRegisterValidateSuccessOrErrorToggleAction,
  verdictOf,
} from '../state/preRegisterValidate';

interface Question {
  request: PreRegisterValidateRequest;
  onVerdict: (isFree: boolean) => void;
}

/** Asks whether a number or an e-mail address is still free. A failed check is shown and has no verdict. */
export function usePreRegisterCheck() {
  const dispatch = useDispatch();
  const check = useAppSelector((state) => state.PreRegisterValidateReducer);
  const [question, setQuestion] = useState<Question>();
  const mine = check.asked === question?.request;

  useOutcome({
    ...check,
    mine,
    toggle: preRegisterValidateSuccessOrErrorToggleAction,
    onSuccess: () => question?.onVerdict(verdictOf(question.request, check.preRegisterValidate) === true),
    onError: () => showToast('error', failureText(check.preRegisterValidateError)),
  });

  return {
    isChecking: mine && (check.isLoading || check.success),
    ask(request: Question['request'], onVerdict: Question['onVerdict']) {
      setQuestion({ request, onVerdict });
      dispatch(preRegisterValidateAction(request));
    },
  };
}
