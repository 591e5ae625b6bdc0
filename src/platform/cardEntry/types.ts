import type { Ref } from 'react';

export interface CardEntryHandle {
  /** A token that pays once. Null when the card is incomplete or refused; throws when the service does not answer. */
  createToken(): Promise<string | null>;
}

/** What is typed stays inside: all that comes out is the token. */
export interface CardEntryProps {
  ref: Ref<CardEntryHandle>;
  labels: { number: string; expiry: string; cvc: string };
  /** Draws a red border. The words stand elsewhere. */
  wrong: boolean;
  disabled: boolean;
  onChange: () => void;
}
