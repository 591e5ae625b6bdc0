import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

/** Each distance is sideways from where the finger came down, positive to the right. */
interface SwipeCallbacks {
  onStart?: () => void;
  onMove?: (distance: number) => void;
  onEnd: (distance: number) => void;
}

const SLACK = 10;

/** The props of a view that follows sideways drags, and leaves taps and scrolling to its children. */
export function useSwipe({ onStart, onMove, onEnd }: SwipeCallbacks): ViewProps {
  const origin = useRef({ x: 0, y: 0 });
  const across = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - origin.current.x;
  const down = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - origin.current.y;

  return {
    onStartShouldSetResponderCapture({ nativeEvent }) {
      origin.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
      return false;
    },
    onMoveShouldSetResponderCapture: (event) =>
      Math.abs(across(event)) > Math.max(SLACK, Math.abs(down(event))),
    onResponderGrant: onStart,
    onResponderMove: (event) => onMove?.(across(event)),
    onResponderRelease: (event) => onEnd(across(event)),
    onResponderTerminationRequest: () => false,
    onResponderTerminate: () => onEnd(0),
  };
}
