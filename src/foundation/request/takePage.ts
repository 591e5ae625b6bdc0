import type { PageRecord } from '@/records';

export type Pagination = Omit<PageRecord<unknown>, 'content'>;

export interface PagedList<Item> {
  items: Item[] | null;
  pagination: Pagination | null;
}

/** A list takes only the page that it asked for, once. The first page starts it afresh. */
export function takePage<Item>(
  held: PagedList<Item>,
  page: PageRecord<Item>,
  asked: number,
): PagedList<Item> {
  const { content, ...pagination } = page;
  if (page.number !== asked) return held;
  if (page.number === 0) return { items: content, pagination };
  const follows = held.pagination?.number === page.number - 1;
  return follows ? { items: [...(held.items ?? []), ...content], pagination } : held;
}
