import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import { store } from '@/store/store';
import { navigationRef } from '../navigationRef';
import { createStack } from '../stacks/createStack';
import type { Tab } from './Tab';
import { Tabs } from './Tabs';

const Plain = () => null;
function FullScreen() {
  useFullScreen();
  return null;
}

const home = createStack([
  { name: 'Profile', screen: () => Plain },
  { name: 'Availability', screen: () => FullScreen },
  { name: 'Instruction', screen: () => FullScreen },
]);
const more = createStack([
  { name: 'Menu', screen: () => Plain },
  { name: 'Wallet History', screen: () => FullScreen },
]);
const tabs: Tab[] = [
  { name: 'Home', content: home, label: 'Screen:home', icon: 'home' },
  { name: 'More', content: more, label: 'Screen:more', icon: 'more' },
];

test('the tab bar stays hidden from one full-screen page to the next, and shows again after the last', async () => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Tabs tabs={tabs} barStyle={{}} />
      </NavigationContainer>
    </Provider>,
  );
  for (const [route, barShows] of [
    ['Availability', false],
    ['Instruction', false],
    ['Availability', false],
    ['Wallet History', false],
    ['Profile', true],
    ['Menu', true],
  ] as const) {
    await act(async () => navigationRef.navigate(route));
    expect([
      navigationRef.getCurrentRoute()?.name,
      screen.queryAllByRole('tab').length > 0,
      store.getState().LoginReducer.toggleBookIcon,
    ]).toEqual([route, barShows, barShows]);
  }
});
