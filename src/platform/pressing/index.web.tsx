import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { moveInGroup } from './moveInGroup.web';
import type { Busy, HitAreaComponent, KeyProps } from './types';

/** A browser ignores `hitSlop`, but a click on a child that reaches out of the control counts. */
export const HitArea: HitAreaComponent = ({ slop, controlStyle }) => {
  const { top, bottom } = typeof slop === 'number' ? { top: slop, bottom: slop } : slop;
  // A child is placed from the inner edge of the border.
  const border = StyleSheet.flatten(controlStyle)?.borderWidth ?? 0;
  return <View style={[styles.area, { top: -border - (top ?? 0), bottom: -border - (bottom ?? 0) }]} />;
};

// The area only grows upwards and downwards: at the edge of a page, more width would let it scroll sideways.
const styles = StyleSheet.create({ area: { position: 'absolute', start: 0, end: 0, zIndex: -1 } });

/** Says that the control is disabled, without disabling it. */
function BusyMark() {
  const mark = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const control = mark.current?.parentElement;
    control?.setAttribute('aria-disabled', 'true');
    return () => control?.removeAttribute('aria-disabled');
  }, []);
  return <span ref={mark} hidden />;
}

export const busy: Busy = { props: { disabled: false, onPress: null }, Mark: BusyMark };

/** These roles need our help with the space bar, which by itself presses only buttons. */
const CHOICES = ['checkbox', 'radio', 'switch', 'tab'];

export const keyProps: KeyProps = ({ role, disabled, onPress }) => {
  if (disabled || !role || !CHOICES.includes(role)) return undefined;
  return {
    onKeyDown(event: GestureResponderEvent & Pick<KeyboardEvent, 'key' | 'repeat'>) {
      if (event.target !== event.currentTarget) return;
      if (event.key === ' ') {
        event.preventDefault();
        if (!event.repeat) onPress?.(event);
      } else if (moveInGroup(event.key)) event.preventDefault();
    },
  };
};
