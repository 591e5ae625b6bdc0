import { useStore } from 'react-redux';
import type { PagedRead } from '@/foundation/request';
import type { RootState } from './rootReducer';
import { useAppSelector } from './useAppSelector';
import { notYet, useRead, type Reading, type ReadOptions } from './useRead';

export interface Pages<Item> extends Reading<Item[]> {
  /** Loads the next page, or once more the one that has failed. */
  loadNext: () => void;
  /** Reads all loaded pages again, so that the reader keeps his place. */
  retry: () => void;
  /** Whether the page that is loading, or has failed, is a further one and not the start of the list. */
  isAtEnd: boolean;
}

/** The items that match `query`, a page at a time. `reload` starts again from the first page. */
export function usePages<Query, Item, Slice>(
  list: PagedRead<Query, Item, Slice>,
  slice: (state: RootState) => NoInfer<Slice>,
  query: NoInfer<Query> | typeof notYet,
  options?: ReadOptions,
): Pages<Item> {
  const store = useStore<RootState>();
  const isAtEnd = useAppSelector((state) => list.askedPage(slice(state)) > 0);
  function loadNext() {
    // We ask the store itself: a list can report its end twice before the screen has drawn again.
    const request = query !== notYet && list.next(slice(store.getState()), query);
    if (request) store.dispatch(request);
  }
  function retry() {
    if (query === notYet) return;
    store.dispatch({ type: list.types.request, payload: list.again(slice(store.getState()), query) });
  }
  return { ...useRead(list, slice, query, options), loadNext, retry, isAtEnd };
}
