import type { PushData } from '@/platform/push/types';
import { metaIn } from './metaIn';

export interface Notice {
  title: string;
  message: string;
  subType: string;
  customImage: string;
}

/** What a push that is not about a chat shows: the texts of its `meta`, or else its own. Undefined without any. */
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
