import { createContext } from 'react';

/** How a page tells the tabs around it that it begins (1) or ceases (-1) to want the whole window. */
export const FullScreenContext = createContext<(change: 1 | -1) => void>(() => {});
