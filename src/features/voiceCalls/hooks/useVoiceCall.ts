/*
 * Keeps the state of a single voice call for a component. Dialling starts the call, and from then
 * on its callbacks drive the status: progress, confirmed, then failed or ended. Hanging up only
 * asks the call to terminate; the state changes when a callback reports the end.
 */
import { useEffect, useRef, useState } from 'react';
import { useHoldSession } from '@/features/accounts/shared/useHoldSession';
import { showToast } from '@/foundation/toast/toastState';
import { t, type TranslationKey } from '@/foundation/i18n';
import { voiceLine } from '@/platform/voiceLine';
import type { VoiceCall } from '@/platform/voiceLine/types';
import {
  endedStatus,
  failedStatus,
  SIP_MAIN_CALL_STATUS,
  SIP_SUB_CALL_STATUS,
  type VoiceCallStatus,
} from '../rules/callStatus';

const { PROGRESS, CONFIRM, PENDING } = SIP_MAIN_CALL_STATUS;

/** After these failures the status "Call Declined!" could mislead, so a toast says what went wrong. */
const OWN_FAILURES: Partial<Record<number, TranslationKey>> = {
  [SIP_SUB_CALL_STATUS.FAILED_MEDIA_ACCESS_DENIED]: 'encounterScr:grantPermission',
  [SIP_SUB_CALL_STATUS.FAILED_UNKNOWN]: 'Generic:error',
};

/** One call at a time, which ends at the latest when the component is removed. */
export function useVoiceCall() {
  const [status, setStatus] = useState<VoiceCallStatus>({ mainStatus: PENDING, subStatus: null });
  const [muted, setMuted] = useState(false);
  // A ref, not state, so that a second tap sees the running call before the next render.
  const call = useRef<VoiceCall>(undefined);
  const isGone = useRef(false);
  const isActive = status.mainStatus === PROGRESS || status.mainStatus === CONFIRM;
  useHoldSession(isActive);

  useEffect(() => {
    // Set again on each mount, because React's strict mode runs the cleanup and then the effect
    // once more in development.
    isGone.current = false;
    return () => {
      isGone.current = true;
      call.current?.terminate();
    };
  }, []);

  function finish(finished: VoiceCallStatus) {
    // Frees the place for the next call; until then `dial` does nothing.
    call.current = undefined;
    setStatus(finished);
    setMuted(false);
  }

  function fail(cause: string) {
    const failed = failedStatus(cause);
    finish(failed);
    // Busy has the sub status 0, so only null may fall back to -1, a key without a text.
    const text = OWN_FAILURES[failed.subStatus ?? -1];
    // A rejected call counts as an unknown failure too, but was indeed declined.
    if (text && cause !== 'Rejected') showToast('error', t(text));
  }

  return {
    mainStatus: status.mainStatus,
    isActive,
    muted,
    dial(target: string) {
      // The caller may have awaited something before dialling, and a call started after the
      // removal would have no cleanup to end it.
      if (call.current || isGone.current) return;
      setStatus({ mainStatus: PROGRESS, subStatus: null });
      call.current = voiceLine.call(target, {
        onProgress: () => setStatus({ mainStatus: PROGRESS, subStatus: null }),
        onConfirmed: () => setStatus({ mainStatus: CONFIRM, subStatus: null }),
        onFailed: fail,
        onEnded: (cause) => finish(endedStatus(cause)),
      });
    },
    toggleMuted() {
      call.current?.setMuted(!muted);
      setMuted(!muted);
    },
    end: () => call.current?.terminate(),
  };
}
