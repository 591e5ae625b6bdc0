import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/foundation/theme';
import type { Tab } from './Tab';
import { DISC_RISE, TabButton } from './TabButton';
import { TabScene } from './TabScene';

const { Navigator, Screen } = createBottomTabNavigator();

interface TabsProps {
  tabs: Tab[];
  barStyle: ViewStyle;
  /** Creates a tab when it is first chosen. Otherwise all exist from the start, and any can open another's routes. */
  lazy?: boolean;
}

function TabBar({ tabs, barStyle, state, descriptors, navigation, insets }: TabsProps & BottomTabBarProps) {
  const shown = state.routes[state.index];
  // A screen that wants the whole window hides the buttons through its tab's options.
  // The strip under the home indicator stays.
  const ownStyle = (shown && descriptors[shown.key]?.options.tabBarStyle) as ViewStyle | undefined;
  const page = tabs.find(({ name }) => name === shown?.name)?.page ?? COLORS.BODY;

  function choose(name: string) {
    // The event sends a stack that already shows back to its first page.
    const target = state.routes.find((route) => route.name === name)?.key;
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    if (!defaultPrevented && shown?.name !== name) navigation.navigate(name);
  }

  return (
    <View style={[barStyle, { paddingBottom: insets.bottom }]}>
      {/* The disc rises into this strip, which looks like the page but is none of it: so it never covers a control. */}
      <View style={[{ height: DISC_RISE, backgroundColor: page }, ownStyle]} />
      <View role="tablist" style={[styles.bar, ownStyle]}>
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
  return (
    <Navigator
      screenOptions={{ headerShown: false, lazy, sceneStyle: styles.scene }}
      screenLayout={({ children }) => <TabScene>{children}</TabScene>}
      tabBar={(props) => <TabBar {...props} tabs={tabs} barStyle={barStyle} />}
    >
      {tabs.map(({ name, content }) => (
        <Screen key={name} name={name} component={content} />
      ))}
    </Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  scene: { backgroundColor: COLORS.BODY },
});
