export interface PageRecord<T> {
  content: T[];
  first: boolean;
  last: boolean;
  /** Counts from 0. */
  number: number;
  numberOfElements: number;
  sort: string | null;
  totalElements: number;
  totalPages: number;
}

/** Body of every refusal. No good answer has a member `error`. */
export interface ErrorBody {
  /** Short code, such as "taken" or "no_credit". */
  error: string;
  /** A sentence in the language of the request. */
  message: string;
  /** The refusal code of a payment provider or a promotion code. Never the HTTP status. */
  status?: ServerErrorStatus;
}
export type ServerErrorStatus =
  | 404
  | 40500
  | 40501
  | 40502
  | 50022
  | 50025
  | 60001
  | 60002
  | 60003
  | 60004
  | 7000
  | 7001
  | 7002
  | 8000
  | 8001
  | 8002
  | 8003
  | 8004
  | 8005
  | 8006
  | 8007;

/** Answer of a write whose outcome is all that counts. */
export interface Done {
  done: true;
}
