import type { Ref } from 'react';

export interface CardEntryHandle {
  /** A token that pays once. Null when the card is incomplete or refused; throws when the service does not answer. */
  createToken(): Promise<string | null>;
}

/** The card's data never leave this component. The form around it only gets the token. */
export interface CardEntryProps {
  ref: Ref<CardEntryHandle>;
  labels: { number: string; expiry: string; cvc: string };
  /** Draws a red border. The form itself shows the error's text. */
  wrong: boolean;
  disabled: boolean;
  onChange: () => void;
}
