/**
 * Checks for the answers to reads. A 2xx answer can be anything, such as `{}`, and a read fails rather than
 * store that. `notSignedIn` passes.
 */
import type { PageRecord } from '@/records';
import { notSignedIn } from '../request/notSignedIn';
import { UNREADABLE_ANSWER } from './failure';

const isRecord = (value: unknown): value is Record<PropertyKey, unknown> =>
  typeof value === 'object' && value !== null;

/** Fails if the answer lacks `member`: name one that every record of its kind has, such as the id. */
export function usableRecord<Answer>(member: string, answer: Answer): Answer {
  if (answer !== notSignedIn && !(isRecord(answer) && answer[member] != null)) throw UNREADABLE_ANSWER;
  return answer;
}

export function usableList<Answer extends unknown[] | typeof notSignedIn>(answer: Answer): Answer {
  if (answer !== notSignedIn && !Array.isArray(answer)) throw UNREADABLE_ANSWER;
  return answer;
}

export function usablePage<Answer extends PageRecord<unknown> | typeof notSignedIn>(answer: Answer): Answer {
  if (answer === notSignedIn) return answer;
  const page = answer as PageRecord<unknown> | null;
  return { ...page, content: usableList(page?.content as unknown[]) } as Answer;
}
