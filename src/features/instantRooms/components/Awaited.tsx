import type { ComponentProps } from 'react';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';

/** Takes the place of a page while a record that it needs is on its way, or could not be read. */
export const Awaited = ({ read }: { read: ComponentProps<typeof Loaded>['read'] }) => (
  <GlobalWrapper scroll>
    <Loaded read={read} skeleton={<LoadingAnimation />}>
      {() => null}
    </Loaded>
  </GlobalWrapper>
);
