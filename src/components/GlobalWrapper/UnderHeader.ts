import { createContext } from 'react';

/** Whether a plain header stands above the page: it brings the room that the page would leave there. */
export const UnderHeader = createContext(false);
