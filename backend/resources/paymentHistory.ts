/*
 * Gives the signed-in patient or doctor the wallet lines of his own account, in their stored
 * order, each passed through `transactionView`. Without lines the answer is an empty list.
 */
import { signedInDoctor, signedInPatient } from '../http/caller';
import { resource } from '../http/resource';
import { transactionView } from '../views/transactionView';

export const paymentHistory = resource({
  'GET /api/payment/patient/history': 'patient',
  'GET /api/payment/doctor/history': 'doctor',
});

paymentHistory.get('/api/payment/patient/history', (c) =>
  c.json(signedInPatient(c).account.walletLines.map(transactionView)),
);

paymentHistory.get('/api/payment/doctor/history', (c) =>
  c.json(signedInDoctor(c).account.walletLines.map(transactionView)),
);
