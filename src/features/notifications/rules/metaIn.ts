import { parseJson } from '@/foundation/format/parseJson';
import type { NotificationMeta } from '@/records';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Reads the `meta` of a push message or a notification. A text of a wrong type becomes empty. */
export function metaIn(json?: string | null): NotificationMeta | undefined {
  const meta = parseJson<Record<string, unknown>>(json);
  if (typeof meta !== 'object') return undefined;
  return {
    title: textOf(meta.title),
    message: textOf(meta.message),
    openPage: !!meta.openPage,
    pageName: textOf(meta.pageName),
    openLink: !!meta.openLink,
    pageLink: textOf(meta.pageLink),
    customImage: textOf(meta.customImage),
  };
}
