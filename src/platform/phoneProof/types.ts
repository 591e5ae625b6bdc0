/** One SMS with its code. */
export interface SentCode {
  /** Set when the phone has proved the number by itself, as Android may: then no SMS comes. */
  token?: string;
  /** The token that names the proved number, or null for a wrong or expired code. Throws when it cannot tell. */
  confirm(code: string): Promise<string | null>;
}

export interface PhoneProofService {
  /** Takes the number in international form. Throws when no SMS went out. */
  sendCode(phoneNumber: string): Promise<SentCode>;
  /** Ends the session that a confirmed code has opened with the service. Never throws. */
  signOut(): Promise<void>;
}
