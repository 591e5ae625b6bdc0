import type { PaymentMethod, PaymentStatus, TransactionType } from './codes';
import type { AppointmentId, JsonText, ServerDateTime, Usd } from './scalars';

export interface WalletTransaction {
  transactionType: TransactionType;
  promo: boolean;
  amount: Usd;
  status: PaymentStatus;
  paymentMethod: PaymentMethod;
  appointmentId: AppointmentId | null;
  createdAt: ServerDateTime;
  transactionMeta: JsonText<{ currencyUsedMeta: { currentUSDToLYDRate: number } }> | null;
}
