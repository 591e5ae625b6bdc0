import type { AccountId } from '@/records';
import type { Cents } from './State';

export interface PromotionCode {
  code: string;
  credit: Cents;
  expiresAt: number;
  /** False if the first use, by whichever account, uses the code up for all. */
  onceForEachAccount: boolean;
  usedBy: AccountId[];
}
