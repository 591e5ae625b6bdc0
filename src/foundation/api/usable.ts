/** A 2xx answer can be anything, such as a hotel's sign-in page. A read fails rather than store that. */
import type { PageRecord } from '@/records';
import { UNREADABLE_ANSWER } from './failure';

export function usableRecord<Answer extends object>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) throw UNREADABLE_ANSWER;
  return answer;
}

export function usableList<Item>(answer: Item[]): Item[] {
  if (!Array.isArray(answer)) throw UNREADABLE_ANSWER;
  return answer;
}

export function usablePage<Item>(answer: PageRecord<Item>): PageRecord<Item> {
  usableList(usableRecord(answer).content);
  return answer;
}
