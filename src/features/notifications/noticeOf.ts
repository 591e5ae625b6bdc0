import { parseJson } from '@/foundation/format/parseJson';
import type { PushData } from '@/platform/push/types';

export interface Notice {
  title: string;
  message: string;
  subType: string;
  customImage: string;
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** What a generic push has to show. Nothing for a chat message, an empty push or a `meta` that is no JSON. */
export function noticeOf(data: PushData): Notice | undefined {
  const record = data.meta ? parseJson<Record<string, unknown>>(data.meta) : data;
  if (!record || data.sendbird) return undefined;
  const notice = {
    title: text(record.title) || text(data.title),
    message: text(record.message) || text(data.message),
    subType: text(record.subType),
    customImage: text(record.customImage),
  };
  return notice.title || notice.message ? notice : undefined;
}
