import type { PushData } from '@/platform/push/types';
import { metaIn } from './metaIn';

export interface Notice {
  title: string;
  message: string;
  subType: string;
  customImage: string;
}

/** What we show of a push message that is not about a chat: the texts of its `meta`, or else its own. */
export function noticeOf(data: PushData): Notice | undefined {
  const meta = metaIn(data.meta);
  const notice = {
    title: meta?.title || data.title || '',
    message: meta?.message || data.message || '',
    subType: (!meta && data.subType) || '',
    customImage: (meta ?? data).customImage ?? '',
  };
  return notice.title || notice.message ? notice : undefined;
}
