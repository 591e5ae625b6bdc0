import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Instructions } from './Instructions';

export const InstructionScreen = () => (
  <GlobalWrapper scroll>
    <Instructions />
  </GlobalWrapper>
);
