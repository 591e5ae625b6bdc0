/*
 * Describes what passes between the app and the services for phone proof, social accounts, cards
 * and push messages.
 */
import type { PushPayload } from './notifications';

export interface PhoneProofStart {
  phoneNumber: string;
}
export interface PhoneProofHandle {
  verificationId: string;
}
/**
 * The `verificationId` is the one in `PhoneProofHandle`: it ties the typed code to the number that
 * started the proof.
 */
export interface PhoneProofConfirm {
  verificationId: string;
  code: string;
}
export interface PhoneProof {
  idToken: string;
}

/** `token` stands for every token that a provider would hand out. */
export interface SocialAccount {
  email: string;
  firstName: string;
  lastName: string;
  token: string;
}

export interface CardDetails {
  number: string;
  /** "MM/YY". */
  expiry: string;
  cvc: string;
}
export interface CardToken {
  id: string;
}

export type PushSocketHello = { pushToken: string };
export interface PushMessage {
  messageId: string;
  data: PushPayload;
}
