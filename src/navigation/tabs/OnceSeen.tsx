import { createContext, use, type ReactNode } from 'react';

/** Whether the user has opened the tab in which this is read. */
export const SeenContext = createContext(true);

/**
 * Draws a tab's pages only once the user has opened the tab. The stack itself is there from the start, and can be
 * sent to any page.
 */
export const OnceSeen = ({ children }: { children: ReactNode }) => use(SeenContext) && children;
