import { createContext } from 'react';
import type { View } from 'react-native';

/** Scrolls to a field in the nearest `ScrollArea`. Outside of one it scrolls nothing. */
export const LeadToFieldContext = createContext<(box: View) => void>(() => {});
