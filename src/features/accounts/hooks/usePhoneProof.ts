import { useEffect, useRef, useState } from 'react';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { alert } from '@/platform/alert';
import { phoneProof } from '@/platform/phoneProof';
import type { SentCode } from '@/platform/phoneProof/types';
import { proofPurposes, SECONDS_AFTER_FIRST_CODE, type ProofPurpose } from '../rules/proofPurposes';
import { usePreRegisterCheck } from './usePreRegisterCheck';
import { useResendCountdown } from './useResendCountdown';

export const CODE_LENGTH = 6;

export interface ProvedNumber {
  phoneNumber: string;
  token: string;
}

interface Options {
  purpose: ProofPurpose;
  /** The number is taken or, for a recovery, unknown. The message belongs under the phone field. */
  onRefused: (message: string) => void;
  /** Called anew for each press that proves the number, so a request that failed can be sent again. */
  onProved: (proved: ProvedNumber) => void;
}

interface Sms {
  phoneNumber: string;
  sent: SentCode;
  /** A code can be confirmed only once, so its token is kept for another try. */
  token?: string;
}

export type PhoneProof = ReturnType<typeof usePhoneProof>;

/**
 * Proves that the user holds a phone number: checks it with the server, sends the SMS and confirms its code. When
 * the calling component is unmounted, the proof ends, and so does the session that it has opened with the proving
 * service.
 */
export function usePhoneProof({ purpose, onRefused, onProved }: Options) {
  const rules = proofPurposes[purpose];
  const check = usePreRegisterCheck();
  const { timer, canResendCode, startCountdown } = useResendCountdown();
  const [sms, setSms] = useState<Sms>();
  const [isOnCodeStep, setIsOnCodeStep] = useState(false);
  const [code, setCode] = useState('');
  const [codeError, setCodeError] = useState('');
  const [running, setRunning] = useState<'send' | 'verify'>();
  const isBusy = check.isChecking || running !== undefined;

  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      void phoneProof.signOut();
    };
  }, []);

  async function send(phoneNumber: string) {
    const isResend = phoneNumber === sms?.phoneNumber;
    setCodeError('');
    setRunning('send');
    const sent = await phoneProof.sendCode(phoneNumber).catch(() => undefined);
    if (isClosed.current) return phoneProof.signOut();
    setRunning(undefined);
    if (!sent) {
      alert(t('registerScreen:failSendCode'), t(rules.notSent), [{ text: t('registerScreen:dismiss') }]);
      return;
    }
    if (sent.token) return onProved({ phoneNumber, token: sent.token });
    setSms({ phoneNumber, sent });
    if (!isResend || rules.resendClearsCode) setCode('');
    startCountdown(isResend ? rules.secondsAfterResend : SECONDS_AFTER_FIRST_CODE);
    setIsOnCodeStep(true);
    if (rules.sent) showToast('success', t(rules.sent));
  }

  /** Leads to the code step. The number that already has its SMS gets no second one. */
  function start(phoneNumber: string) {
    if (isBusy) return;
    if (phoneNumber === sms?.phoneNumber) return setIsOnCodeStep(true);
    check.ask({ phoneNumber }, (isFree) =>
      isFree === rules.needsFreeNumber ? void send(phoneNumber) : onRefused(t(rules.refused)),
    );
  }

  async function handleVerifyCode() {
    if (isBusy || !sms) return;
    if (code.length < CODE_LENGTH) return setCodeError(t(code ? rules.shortCode : rules.noCode));
    setCodeError('');
    setRunning('verify');
    const token = sms.token ?? (await sms.sent.confirm(code).catch(() => undefined));
    if (isClosed.current) return phoneProof.signOut();
    setRunning(undefined);
    // Null means that the code is wrong, undefined that the service could not be reached.
    if (!token) return setCodeError(t(token === null ? 'OnboardingWizard:invalidCode' : 'Generic:error'));
    setSms({ ...sms, token });
    onProved({ phoneNumber: sms.phoneNumber, token });
  }

  return {
    start,
    isOnCodeStep,
    setIsOnCodeStep,
    isBusy,
    isSendCodeLoading: running === 'send',
    isVerifyLoading: running === 'verify',
    code,
    codeError,
    setCode(typed: string) {
      setCode(typed);
      setCodeError('');
    },
    handleVerifyCode,
    timer,
    canResendCode,
    resendCode() {
      if (sms && !isBusy) void send(sms.phoneNumber);
    },
  };
}
