import type { AccountId } from '@/records';
import type { Cents } from './State';

export interface PromotionCode {
  code: string;
  credit: Cents;
  expiresAt: number;
  /** False if the code can be used only once, by anybody. */
  onceForEachAccount: boolean;
  usedBy: AccountId[];
}
