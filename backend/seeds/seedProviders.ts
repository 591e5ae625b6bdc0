/*
 * Sets up vouchers in various conditions, plus empty stores for the other payment providers.
 */
import type { Providers } from '../model/Providers';
import { Tokens } from '../model/Tokens';

export function seedProviders(): Providers {
  const mizaVouchers: Providers['mizaVouchers'] = new Map([
    ['400001', { worth: 100, active: false, codeSent: false }],
  ]);
  const iCashVouchers: Providers['iCashVouchers'] = new Map([
    ['20000000000001', { worth: 50, status: 'used' }],
    ['70000000000001', { worth: 50, status: 'unavailable' }],
  ]);
  // Adds 100001 to 100009 and 50000000000001 to 50000000000009. Stopping at 9 keeps the codes at 6
  // and 14 digits; a tenth would be one digit longer.
  for (let last = 1; last <= 9; last++) {
    mizaVouchers.set(`10000${last}`, { worth: 100, active: true, codeSent: false });
    iCashVouchers.set(`5000000000000${last}`, { worth: 50, status: 'fresh' });
  }
  return {
    mizaVouchers,
    iCashVouchers,
    sadadInvoices: new Map(),
    tadawulPayments: new Tokens(),
    cardTokens: new Tokens(),
  };
}
