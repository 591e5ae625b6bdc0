/*
 * Makes a stack of one page, whose header gets a title without the `back` flag.
 */
import * as CommonScreens from '../screens/CommonScreens';
import { createStack } from './createStack';

export const HelpStack = createStack([
  { name: 'Help', screen: () => CommonScreens.HelpScreen, header: { title: 'loginScreen:help' } },
]);
