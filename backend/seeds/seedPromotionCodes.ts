/*
 * Builds the demo codes with new lists of users on each call. Infinity serves as no expiry, since
 * every finite time is smaller, while SUMMER ended thirty days before the start.
 */
import { toCents } from '../model/money';
import type { PromotionCode } from '../model/PromotionCode';
import type { CommonState } from '../model/State';
import { DAY } from '../model/time';

export const seedPromotionCodes = ({ startedAt }: CommonState): PromotionCode[] => [
  { code: 'WELCOME', credit: toCents(5), expiresAt: Infinity, onceForEachAccount: true, usedBy: [] },
  {
    code: 'SUMMER',
    credit: toCents(10),
    expiresAt: startedAt - 30 * DAY,
    onceForEachAccount: true,
    usedBy: [],
  },
  { code: 'FRIEND', credit: toCents(5), expiresAt: Infinity, onceForEachAccount: false, usedBy: [104] },
];
