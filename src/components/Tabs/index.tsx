/*
 * Shows a row of two or three tabs and, below it, the body of the open one. The open tab is kept
 * here, but the screen can move it through `isActive`. A press goes through `open`, which changes
 * the state first and then tells the screen; a change that comes from the screen is not reported
 * back. Only the open body is mounted, so switching discards the state of the one before.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';
import { ScrollArea } from '../ScrollArea';
import { Segment } from './Segment';

export type TabNumber = 1 | 2 | 3;

export interface TabsProps {
  tabOneText?: string;
  tabTwoText?: string;
  /** Without it there are two segments. */
  tabThreeText?: string;
  tabOneComponent?: ReactNode;
  tabTwoComponent?: ReactNode;
  tabThreeComponent?: ReactNode;
  /** The tab that the screen wants open. The control follows it whenever it changes to 1, 2 or 3. */
  isActive?: number;
  setCurrentTab?: (tab: TabNumber) => void;
  onTabChange?: () => void;
  outline?: boolean;
  secondary?: boolean;
  isTabThree?: boolean;
  /** The body scrolls. */
  scroll?: boolean;
  style?: StyleProp<ViewStyle>;
  tabContainerStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
}

const TABS: TabNumber[] = [1, 2, 3];

export function Tabs(props: TabsProps) {
  // Unless the caller sets it, `isTabThree` follows the third body. It affects only the lines
  // around the segments, while `tabThreeText` decides whether the third segment is drawn.
  const { outline, secondary, isTabThree = !!props.tabThreeComponent, bodyStyle } = props;
  // Anything but 1, 2 or 3 becomes undefined, which means that the screen has no wish.
  const asked = TABS.find((tab) => tab === props.isActive);
  const [activeTab, setActiveTab] = useState(asked ?? 1);
  const [followed, setFollowed] = useState(asked);
  // Compares with the last wish, not with the open tab, so a press is not undone while `isActive`
  // stays the same. If the screen asks for 2 and the user presses 3, then 3 stays open until the
  // wish changes. Setting state during render makes React render again at once, before the old
  // body is shown; storing `asked` ends the repetition.
  if (asked !== followed) {
    setFollowed(asked);
    if (asked) setActiveTab(asked);
  }

  function open(tab: TabNumber) {
    if (tab === activeTab) return;
    setActiveTab(tab);
    props.setCurrentTab?.(tab);
    props.onTabChange?.();
  }

  const labels = { 1: props.tabOneText, 2: props.tabTwoText, 3: props.tabThreeText };
  const body = { 1: props.tabOneComponent, 2: props.tabTwoComponent, 3: props.tabThreeComponent }[activeTab];

  return (
    <View style={[styles.control, props.style]}>
      <View
        role="tablist"
        style={[styles.row, !outline && !secondary && styles.dark, props.tabContainerStyle]}
      >
        {TABS.slice(0, props.tabThreeText ? 3 : 2).map((tab) => (
          <Segment
            key={tab}
            label={labels[tab]}
            onPress={() => open(tab)}
            {...{ tab, activeTab, outline, secondary, isTabThree }}
          />
        ))}
      </View>
      {/* Keyed, so that two bodies of one kind share neither their state nor their scroll position. */}
      {props.scroll ? (
        <ScrollArea key={activeTab} contentContainerStyle={[styles.scrolled, bodyStyle]}>
          {body}
        </ScrollArea>
      ) : (
        <View key={activeTab} style={[styles.body, bodyStyle]}>
          {body}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { flex: 1, width: '100%', paddingHorizontal: SIZES.BASE, paddingTop: SIZES.BASE },
  row: { flexDirection: 'row', width: '100%', minHeight: SIZES.BUTTON_HEIGHT },
  dark: { backgroundColor: COLORS.SECONDARY, borderRadius: SIZES.INPUT_BORDER_RADIUS },
  body: { flex: 1, paddingVertical: SIZES.BASE / 2 },
  scrolled: { flexGrow: 1 },
});
