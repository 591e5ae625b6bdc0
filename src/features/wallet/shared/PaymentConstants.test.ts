/*
 * Checks the texts and colours that belong to payment codes, with absent and unknown codes among
 * them. The expected texts are the English ones of each pair.
 */
import { COLORS } from '@/foundation/theme';
import {
  getAppointmentPaymentStatus,
  getAppointmentPaymentStatusColor,
  getPaymentMethodStatus,
  getPaymentStatus,
  getTransactionTypeStatus,
} from './PaymentConstants';

const SORRY = 'We are sorry! Something went wrong';

// Type 420 is called a refund like 100 but takes no suffix, since it is not in OF_EITHER_BALANCE.
// For 142 the suffix is part of its own label and must not be added twice.
test.each([
  [100, false, 'Refund'],
  [100, true, 'Refund (Promo)'],
  [204, true, 'Chat Extension (Promo)'],
  [420, true, 'Refund'],
  [142, true, 'Top up (Promo)'],
  [7, false, 'Patient Partially Refunded'],
  [133, true, SORRY],
  [null, false, SORRY],
])('a transaction of type %s (promotional: %s) is called %s', (type, promo, label) => {
  expect(getTransactionTypeStatus(type, promo)).toBe(label);
});

test('an absent code is not taken for the code 0', () => {
  const labels = (code: 0 | null) => [
    getAppointmentPaymentStatus(code),
    getAppointmentPaymentStatusColor(code),
    getPaymentMethodStatus(code),
    getPaymentStatus(code),
  ];
  expect(labels(0)).toEqual(['Pending', COLORS.PENDING, 'Miza', 'Failed']);
  expect(labels(null)).toEqual([SORRY, COLORS.MUTED, '', '']);
});
