import type { UnknownAction } from 'redux';
import type { PageRecord } from '@/records';
import { UNREADABLE_ANSWER } from '../api/failure';
import { usablePage } from '../api/usable';
import { notSignedIn } from './notSignedIn';
import type { Declaration, Operation } from './operation';
import { readOperation, type About, type Held, type HeldFields, type Read } from './readOperation';
import type { SlicePart, Step } from './requestSlice';

export type Pagination = Omit<PageRecord<unknown>, 'content'>;

export interface PagedRead<Query, Item, Slice> extends Read<Query, Item[], Slice> {
  again(slice: Slice, query: Query): Query;
  /** The page from which the last request read on: 0 is the start of the list. */
  askedPage(slice: Slice): number;
  /** The request for the next page, or for the one that failed. Undefined while one is loading, and at the end. */
  next(slice: Slice, query: Query): UnknownAction | undefined;
}

/** Notes with which page this content starts. If that is the first one, it replaces the list that is held. */
const withStart = <Item>(page: PageRecord<Item>, startsAt = 0): PageRecord<Item> =>
  Object.assign(page, { startsAt });

const isSet = (value: unknown) => value != null && value !== '';

interface Paged {
  pageNumber?: number;
  /** Reads all pages up to this one afresh, so that the list keeps its reader's place. */
  throughPage?: number;
}

/**
 * Tells one query from another. Neither the order of its members nor an empty one counts, nor does the page. A
 * request may come without a query.
 */
const queryText = (query: Paged | undefined) =>
  JSON.stringify(
    Object.entries({ ...query, pageNumber: null, throughPage: null })
      .filter(([, value]) => isSet(value))
      .sort(([one], [other]) => one.localeCompare(other)),
  );

/** A list that grows by pages. It is about its query: another search or filter starts it afresh. */
export function pagedOperation<
  const Field extends string,
  const Paging extends string,
  Query extends Paged,
  Item,
>(
  declaration: Omit<Declaration<Query, PageRecord<Item>>, 'run'> & {
    field: Field;
    run: (query: Query) => Promise<PageRecord<Item> | typeof notSignedIn>;
    /** The field for the last page's record without its content. */
    pagination: Paging;
    /** Tells one item from another. One that comes with two pages, since the list has changed, is listed once. */
    idOf: (item: NoInfer<Item>) => unknown;
    about?: (query: NoInfer<Query>) => About;
  },
) {
  type Slice = HeldFields<Field, Item[]> &
    Record<Paging, Pagination | null> &
    Record<`${Field}AskedPage`, number>;
  const { field, pagination, idOf } = declaration;
  const askedField = `${field}AskedPage` as const;

  async function readPage(query: Query) {
    const page = usablePage(await declaration.run(query));
    if (page !== notSignedIn && page.number !== (query.pageNumber ?? 0)) throw UNREADABLE_ANSWER;
    return page;
  }

  const read = readOperation({
    about: queryText,
    ...declaration,
    async run(asked: Query) {
      const { throughPage, ...query } = { ...asked };
      let page = await readPage(query as Query);
      const content: Item[] = [];
      while (page !== notSignedIn) {
        content.push(...page.content);
        if (page.last || page.content.length === 0 || page.number >= (throughPage ?? 0)) break;
        page = await readPage({ ...query, pageNumber: page.number + 1 } as Query);
      }
      return page === notSignedIn ? page : withStart({ ...page, content }, query.pageNumber);
    },
  });
  const held = (slice: Slice, query: Query) => read.held(slice as never, query) as unknown as Held<Item[]>;

  const append: Step[1] = (action, slice) => {
    const { content, startsAt, ...page } = action.payload as PageRecord<Item> & { startsAt?: number };
    const before = ((startsAt ?? page.number) > 0 && (slice[field] as Item[] | null)) || [];
    const eachOnce = new Map([...before, ...content].map((item) => [idOf(item), item]));
    // An empty page counts as the last one. A server that never says "last" would be asked for more without end.
    return { [field]: [...eachOnce.values()], [pagination]: { ...page, last: page.last || !content.length } };
  };
  const unpaged = { [pagination]: null, [askedField]: 0 };

  const list = {
    ...read,
    initial: { ...read.initial, ...unpaged } as unknown as Slice,
    steps: [
      ...read.steps,
      [
        read.types.request,
        (action) => ({ [askedField]: (action.payload as Query | undefined)?.pageNumber ?? 0 }),
      ],
      [read.types.success, append],
      [read.types.reset, () => unpaged],
    ] satisfies Step[],
    held,
    again: (slice: Slice, query: Query) => ({
      ...query,
      throughPage: held(slice, query).data ? slice[pagination]?.number : undefined,
    }),
    askedPage: (slice: Slice) => slice[askedField] as number,
    next(slice: Slice, query: Query) {
      const { data, loading, failed } = held(slice, query);
      const taken: Pagination | null = data && slice[pagination];
      if (loading || (!failed && taken?.last)) return undefined;
      const pageNumber = !taken ? 0 : failed ? slice[askedField] : taken.number + 1;
      return { type: read.types.request, payload: { ...query, pageNumber } };
    },
  };
  return list as Operation<Query, PageRecord<Item>> & PagedRead<Query, Item, Slice> & SlicePart<Slice>;
}
