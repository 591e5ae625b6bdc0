export interface Links {
  /** The address that launched the app, if one did. */
  getLaunchAddress(): Promise<string | null>;
  /** Addresses that arrive while the app runs. Gives back the way to stop listening. */
  onAddress(listener: (address: string) => void): () => void;
}

/** Never throws. `shared` is false when the sheet was dismissed; `failure` says why it did not open. */
export type ShareText = (text: string) => Promise<{ shared: boolean; failure?: string }>;
