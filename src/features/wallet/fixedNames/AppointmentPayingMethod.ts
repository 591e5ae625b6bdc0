/*
 * Groups the four codes for paying an appointment under one object, while their values stay
 * defined in `paymentCodes`.
 */
import {
  PAY_LATER,
  PAY_WITH_BOTH_CREDIT,
  PAY_WITH_PROMOTIONAL_CREDIT,
  PAY_WITH_REAL_CREDIT,
} from '../state/paymentCodes';

export const AppointmentPayingMethod = {
  PAY_WITH_REAL_CREDIT,
  PAY_WITH_PROMOTIONAL_CREDIT,
  PAY_WITH_BOTH_CREDIT,
  PAY_LATER,
} as const;
