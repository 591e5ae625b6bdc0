/*
 * Defines the top-up by card: cardOnce says how a charge is sent and what was asked for, and
 * cardCharge makes an operation of its run function.
 */
import { ApiResponseClient, Endpoints } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { StripeChargeRequest } from '@/records';
import { STRIPE_TOP_UP } from './paymentCodes';
import { topUpNames } from './topUpNames';
import { topUpOnce } from './topUpOnce';

export const cardOnce = topUpOnce({
  type: STRIPE_TOP_UP,
  send: (charge: StripeChargeRequest) =>
    ApiResponseClient.postRequestData(Endpoints.ADD_CREDIT_STRIPE_URL, charge),
  // Takes the amount out of the charge and leaves its other fields behind.
  askedFor: ({ amount }) => ({ dollars: amount }),
});

export const cardCharge = operation({ ...topUpNames('ADD_CREDIT_STRIPE'), run: cardOnce.run });
