import type { PageRecord } from '@/records';
import * as input from './input';
import type { Call } from './resource';

const PAGE_SIZE = 10;

/** The page that the query's `pageNumber` asks for. `view` runs only for the items on that page. */
export function pageOf<Item, View>(c: Call, items: Item[], view: (item: Item) => View): PageRecord<View> {
  const number = input.optional(c.req.query('pageNumber'), input.wholeNumber) ?? 0;
  const content = items.slice(number * PAGE_SIZE, (number + 1) * PAGE_SIZE).map(view);
  const totalPages = Math.ceil(items.length / PAGE_SIZE);
  return {
    content,
    first: number === 0,
    last: number >= totalPages - 1,
    number,
    numberOfElements: content.length,
    sort: null,
    totalElements: items.length,
    totalPages,
  };
}
