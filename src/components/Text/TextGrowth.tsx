import { createContext, type PropsWithChildren } from 'react';
import { useWindowDimensions } from 'react-native';
import { textGrowth } from '@/foundation/theme';

export const TextGrowthContext = createContext(textGrowth());

/** Tells every `Text` when the system's text size changes while the app is open. */
export function TextGrowth({ children }: PropsWithChildren) {
  const { fontScale } = useWindowDimensions();
  return <TextGrowthContext value={Math.max(fontScale, 1)}>{children}</TextGrowthContext>;
}
