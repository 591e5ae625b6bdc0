import { createStack } from './createStack';

export const HelpStack = createStack([{ name: 'Help', header: { title: 'loginScreen:help' } }]);
