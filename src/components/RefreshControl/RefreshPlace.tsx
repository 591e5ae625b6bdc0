import { createContext, use } from 'react';
import { RefreshPlace as Place } from '@/platform/pullToRefresh';

/** Tells apart what is refreshed: the key of a page's route, or a dialog's own. */
export const RefreshedPage = createContext<string | undefined>(undefined);

/** Where a browser shows the page's refresh button. */
export function RefreshPlace() {
  const page = use(RefreshedPage);
  return page === undefined ? null : <Place page={page} />;
}
