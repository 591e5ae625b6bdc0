import { createContext, use } from 'react';
import { RefreshPlace as Place } from '@/platform/pullToRefresh';

/** The key of a page's route, or an id of a dialog. By it a refresh button finds the header that it belongs to. */
export const RefreshedPage = createContext<string | undefined>(undefined);

/** Where a browser shows the page's refresh button. */
export function RefreshPlace() {
  const page = use(RefreshedPage);
  return page === undefined ? null : <Place page={page} />;
}
