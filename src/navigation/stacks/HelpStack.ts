import { HelpScreen } from '@/features/support/screens/HelpScreen';
import { createStack } from './createStack';

export const HelpStack = createStack([
  { name: 'Help', screen: () => HelpScreen, header: { title: 'loginScreen:help' } },
]);
