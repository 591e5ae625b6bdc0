import { useIsFocused, useRoute } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { Block } from '@/components/Block';
import { RefreshedPage } from '@/components/RefreshControl';
import { focus } from '@/platform/focus';
import { SeenContext } from './OnceSeen';

/** All tabs stay mounted, but the keyboard may only reach the controls of the one that shows. */
export function TabScene({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const focused = useIsFocused();
  const [seen, setSeen] = useState(focused);
  if (focused && !seen) setSeen(true);
  return (
    <Block flex {...focus.outOfReach(!focused)}>
      <RefreshedPage value={key}>
        <SeenContext value={seen}>{children}</SeenContext>
      </RefreshedPage>
    </Block>
  );
}
