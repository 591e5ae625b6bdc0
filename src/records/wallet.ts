/*
 * Describes the wallet's transactions and the requests that pay money in, some in Libyan dinars
 * and some in US dollars.
 */
import type { PaymentMethod, PaymentStatus, TransactionType } from './codes';
import type { AppointmentId, JsonText, Lyd, ServerDateTime, Usd } from './scalars';

export interface WalletTransaction {
  transactionType: TransactionType;
  promo?: boolean | null;
  amount?: Usd | null;
  status?: PaymentStatus | null;
  paymentMethod?: PaymentMethod | null;
  /**
   * Both "" and null can stand for no appointment, so a check for null alone is not enough.
   */
  appointmentId?: AppointmentId | '' | null;
  createdAt?: ServerDateTime | null;
  transactionMeta?: JsonText<TransactionMeta> | null;
}
export interface TransactionMeta {
  currencyUsedMeta?: { currentUSDToLYDRate?: number | null } | null;
}

export interface MizaDepositRequest {
  rechargeCode: string;
  codePin: string;
  amount: Lyd;
}

export interface SadadValidateRequest {
  /** The mobile number, with "+" and the calling code. */
  Msisdn: string;
  BirthYear: string;
  Amount: Lyd;
}
/**
 * `total` may be numeric text, so convert it before adding: "12" + 1 gives "121".
 */
export interface SadadValidateResult {
  invoiceNo: string;
  /** The total includes Sadad's own fee. */
  result: { transactionId: string; total: Lyd | `${Lyd}` };
}
/**
 * Follows a validation: `transactionId` comes from its `result`, and `invoiceNumber` is what that
 * reply calls `invoiceNo`.
 */
export interface SadadPayInvoiceRequest {
  transactionId: string;
  OTP: string;
  amount: Lyd;
  invoiceNumber: string;
}

/** Sent as the query, in this order. */
export interface TadawulTokenRequest {
  transactionAmount: Lyd;
  cardHolderMailAddress: string;
  cardHolderPhoneNumber: string;
}
export interface TadawulToken {
  tempToken: string;
}

export interface StripeChargeRequest {
  token: string;
  amount: Usd;
}
