import { createContext } from 'react';
import type { LayoutRectangle } from 'react-native';

/** Scrolls as far as this part of the window needs to show, and gives the place where it then lies. */
export type BringIntoView = (box: LayoutRectangle) => Promise<LayoutRectangle>;

/** That of the nearest `ScrollArea`. Outside of one nothing moves. */
export const BringIntoViewContext = createContext<BringIntoView>(async (box) => box);
