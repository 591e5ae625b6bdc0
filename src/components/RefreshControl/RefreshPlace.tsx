import { createContext, use } from 'react';
import { RefreshPlace as Place } from '@/platform/pullToRefresh';

/** The key of the route whose page this is; a dialog belongs to none. */
export const RefreshedPage = createContext<string | undefined>(undefined);

/** Where a browser shows the page's refresh button. */
export function RefreshPlace() {
  const page = use(RefreshedPage);
  return page === undefined ? null : <Place page={page} />;
}
