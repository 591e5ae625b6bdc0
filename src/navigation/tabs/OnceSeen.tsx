import { createContext, use, type ReactNode } from 'react';

/** Whether the tab around has ever been chosen. */
export const SeenContext = createContext(true);

/** A page of a tab that was never chosen is not drawn yet, while its stack can already be sent anywhere. */
export const OnceSeen = ({ children }: { children: ReactNode }) => use(SeenContext) && children;
