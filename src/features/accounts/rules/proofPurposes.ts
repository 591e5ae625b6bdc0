import type { TranslationKey } from '@/foundation/i18n';

interface ProofRules {
  /** True if no account may hold the number yet, false if one must. */
  needsFreeNumber: boolean;
  refused: TranslationKey;
  sent?: TranslationKey;
  notSent: TranslationKey;
  noCode: TranslationKey;
  shortCode: TranslationKey;
  secondsAfterResend: number;
  resendClearsCode?: boolean;
}

export const SECONDS_AFTER_FIRST_CODE = 100;

export type ProofPurpose = 'registration' | 'recovery' | 'changeOfNumber';

/** How the three uses of a phone proof differ. */
export const proofPurposes: Record<ProofPurpose, ProofRules> = {
  registration: {
    needsFreeNumber: true,
    refused: 'registerScreen:phoneNumberAlreadyExists',
    sent: 'Wallet:sendOtpSuccess',
    notSent: 'registerScreen:failSendCodeMessage',
    noCode: 'enterCode:tooShort',
    shortCode: 'enterCode:tooShort',
    secondsAfterResend: 100,
  },
  recovery: {
    needsFreeNumber: false,
    refused: 'loginScreen:notExist',
    notSent: 'registerScreen:failSendCodeMessage',
    noCode: 'forgotPassword:sixDigits',
    shortCode: 'forgotPassword:sixDigits',
    secondsAfterResend: 100,
  },
  changeOfNumber: {
    needsFreeNumber: true,
    refused: 'registerScreen:existPhone',
    sent: 'Wallet:sendOtpSuccess',
    notSent: 'OnboardingWizard:somethingWentWrong',
    noCode: 'OnboardingWizard:required',
    shortCode: 'enterCode:tooShort',
    secondsAfterResend: 59,
    resendClearsCode: true,
  },
};
