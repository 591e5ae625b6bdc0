import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Block } from '@/components/Block';
import { focus } from '@/platform/focus';

/** All tabs stay mounted, but only the one that shows may take the keyboard. */
export function TabScene({ children }: { children: ReactNode }) {
  return (
    <Block flex {...focus.outOfReach(!useIsFocused())}>
      {children}
    </Block>
  );
}
