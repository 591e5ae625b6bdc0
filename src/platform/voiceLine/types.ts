/** After `onFailed` or `onEnded` a call is over, and tells nothing more. */
export interface VoiceCallListener {
  onProgress(): void;
  onConfirmed(): void;
  /** Any cause but "Busy", "Unavailable", "Canceled" and "User Denied Media Access" counts as an unknown failure. */
  onFailed(cause: string): void;
  /** "Terminated" when one of the two has hung up. */
  onEnded(cause: string): void;
}

export interface VoiceCall {
  setMuted(isMuted: boolean): void;
  /** Does nothing once the call is over. */
  terminate(): void;
}

export interface VoiceLine {
  /** Calls a SIP address with sound alone. Whatever goes wrong, the listener is told. */
  call(target: string, listener: VoiceCallListener): VoiceCall;
}
