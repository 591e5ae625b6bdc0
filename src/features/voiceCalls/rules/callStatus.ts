/*
 * Translates the causes that the phone library reports into numeric statuses, and a main status
 * into the text for the user.
 */
import { t, type TranslationKey } from '@/foundation/i18n';

/**
 * The numbers 0 to 3 are also positions in `TEXTS`, so the two must change together.
 */
export const SIP_MAIN_CALL_STATUS = { PROGRESS: 0, FAILED: 1, ENDED: 2, CONFIRM: 3, PENDING: 4 } as const;

export const SIP_SUB_CALL_STATUS = {
  FAILED_BUSY: 0,
  FAILED_CANCELLED: 1,
  FAILED_UNAVAILABLE: 2,
  FAILED_MEDIA_ACCESS_DENIED: 3,
  FAILED_UNKNOWN: 4,
  ENDED_TERMINATED: 100,
  ENDED_UNKNOWN: 101,
} as const;

export interface VoiceCallStatus {
  mainStatus: (typeof SIP_MAIN_CALL_STATUS)[keyof typeof SIP_MAIN_CALL_STATUS];
  subStatus: (typeof SIP_SUB_CALL_STATUS)[keyof typeof SIP_SUB_CALL_STATUS] | null;
}

/**
 * The keys must match the reported causes letter for letter. Any other cause, such as `Rejected`,
 * ends up as an unknown failure.
 */
const SUB_STATUS_OF_FAILURE: Partial<Record<string, VoiceCallStatus['subStatus']>> = {
  Busy: SIP_SUB_CALL_STATUS.FAILED_BUSY,
  Canceled: SIP_SUB_CALL_STATUS.FAILED_CANCELLED,
  Unavailable: SIP_SUB_CALL_STATUS.FAILED_UNAVAILABLE,
  'User Denied Media Access': SIP_SUB_CALL_STATUS.FAILED_MEDIA_ACCESS_DENIED,
};

export const failedStatus = (cause: string): VoiceCallStatus => ({
  mainStatus: SIP_MAIN_CALL_STATUS.FAILED,
  subStatus: SUB_STATUS_OF_FAILURE[cause] ?? SIP_SUB_CALL_STATUS.FAILED_UNKNOWN,
});

export const endedStatus = (cause: string): VoiceCallStatus => ({
  mainStatus: SIP_MAIN_CALL_STATUS.ENDED,
  subStatus:
    cause === 'Terminated' ? SIP_SUB_CALL_STATUS.ENDED_TERMINATED : SIP_SUB_CALL_STATUS.ENDED_UNKNOWN,
});

const TEXTS: TranslationKey[] = [
  'voiceCall:progress',
  'voiceCall:failed',
  'voiceCall:ended',
  'voiceCall:confirmed',
];

/**
 * For example, 3 gives the confirmed text, while 4 (pending) lies past the end of the list and
 * takes the fallback.
 */
export const getVoiceCallType = (mainStatus: number) => t(TEXTS[mainStatus] ?? 'voiceCall:pending');
