import type { ComponentProps } from 'react';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';

/** The page while what it rests on is on its way, or could not be read. */
export const Awaited = ({ read }: { read: ComponentProps<typeof Loaded>['read'] }) => (
  <GlobalWrapper scroll>
    <Loaded read={read} skeleton={<LoadingAnimation />}>
      {() => null}
    </Loaded>
  </GlobalWrapper>
);
