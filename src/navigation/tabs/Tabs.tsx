import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useReducer } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { toggleBookIconAction } from '@/features/accounts/state/sessionActions';
import { FullScreenContext } from '@/features/shell/shared/FullScreenContext';
import { COLORS } from '@/foundation/theme';
import { forgetTabs } from '../stacks/returnToTab';
import type { Tab } from './Tab';
import { DISC_RISE, TabButton } from './TabButton';
import { TabScene } from './TabScene';

const { Navigator, Screen } = createBottomTabNavigator();

interface TabsProps {
  tabs: Tab[];
  barStyle: ViewStyle;
  /** Creates a tab when it is first opened. Otherwise all exist at once, and any can open another's routes. */
  lazy?: boolean;
}

interface TabBarProps extends TabsProps, BottomTabBarProps {
  /** Hides the buttons. The strip under an iPhone's home indicator stays. */
  hidden: boolean;
}

function TabBar({ tabs, barStyle, hidden, state, navigation, insets }: TabBarProps) {
  const shown = state.routes[state.index];
  const page = tabs.find(({ name }) => name === shown?.name)?.page ?? COLORS.BODY;

  function choose(name: string) {
    forgetTabs();
    // If this tab is open already, the event sends its stack back to the first page.
    const target = state.routes.find((route) => route.name === name)?.key;
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    if (!defaultPrevented && shown?.name !== name) navigation.navigate(name);
  }

  return (
    <View style={[barStyle, { paddingBottom: insets.bottom }]}>
      {/* The disc rises into this strip, which looks like the page but holds no controls that it could cover. */}
      <View style={[{ height: DISC_RISE, backgroundColor: page }, hidden && styles.hidden]} />
      <View role="tablist" style={[styles.bar, hidden && styles.hidden]}>
        {tabs.map((tab) => (
          <TabButton
            key={tab.name}
            tab={tab}
            focused={shown?.name === tab.name}
            onPress={() => choose(tab.name)}
          />
        ))}
      </View>
    </View>
  );
}

export function Tabs({ tabs, barStyle, lazy = false }: TabsProps) {
  const dispatch = useDispatch();
  // A count, not a flag: a full-screen page gains the focus before the one that it replaces loses it.
  const [fullScreenPages, count] = useReducer((pages: number, change: number) => pages + change, 0);
  const hidden = fullScreenPages > 0;
  useEffect(() => void dispatch(toggleBookIconAction(!hidden)), [dispatch, hidden]);

  return (
    <FullScreenContext value={count}>
      <Navigator
        screenOptions={{ headerShown: false, lazy, sceneStyle: styles.scene }}
        screenLayout={({ children }) => <TabScene>{children}</TabScene>}
        tabBar={(props) => <TabBar {...props} tabs={tabs} barStyle={barStyle} hidden={hidden} />}
      >
        {tabs.map(({ name, content }) => (
          <Screen key={name} name={name} component={content} />
        ))}
      </Navigator>
    </FullScreenContext>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  hidden: { display: 'none' },
  scene: { backgroundColor: COLORS.BODY },
});
