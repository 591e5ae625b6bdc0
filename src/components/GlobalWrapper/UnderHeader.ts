import { createContext } from 'react';

/** True if a plain header stands above the page. The header leaves room below itself, so the page adds none. */
export const UnderHeader = createContext(false);
