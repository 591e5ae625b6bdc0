import type { AccountId } from '@/records';
import type { Cents } from './State';

export interface PromotionCode {
  code: string;
  credit: Cents;
  expiresAt: number;
  /** False: the first use by anybody is the last. */
  onceForEachAccount: boolean;
  usedBy: AccountId[];
}
