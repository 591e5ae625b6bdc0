import { createContext } from 'react';
import type { LayoutRectangle } from 'react-native';

/** Scrolls until this part of the window shows, and gives the place where it then lies. */
export type BringIntoView = (box: LayoutRectangle) => Promise<LayoutRectangle>;

/** The function of the nearest `ScrollArea`. Outside of one it scrolls nothing. */
export const BringIntoViewContext = createContext<BringIntoView>(async (box) => box);
