import type { Lyd } from '@/records';
import type { Account } from './State';
import type { Tokens } from './Tokens';

/** What the payment providers would know about vouchers, invoices and cards. */
export interface Providers {
  mizaVouchers: Map<string, { worth: Lyd; active: boolean; codeSent: boolean }>;
  iCashVouchers: Map<string, { worth: Lyd; status: 'fresh' | 'used' | 'unavailable' }>;
  /** The unpaid invoices, by their transaction id. */
  sadadInvoices: Map<string, { payer: Account; invoiceNo: string; amount: Lyd; total: Lyd }>;
  tadawulPayments: Tokens<{ payer: Account; amount: Lyd }>;
  /** Each token stands for the last four digits of a card. */
  cardTokens: Tokens<string>;
}
