export interface Links {
  /** The address that launched the app, if one did. */
  getLaunchAddress(): Promise<string | null>;
  /** Addresses that arrive while the app runs. Returns the function that stops listening. */
  onAddress(listener: (address: string) => void): () => void;
}

/**
 * Opens the share sheet with a text. Never throws: `shared` is false when the sheet was dismissed, and `failure` says
 * why it did not open.
 */
export type ShareText = (text: string) => Promise<{ shared: boolean; failure?: string }>;
