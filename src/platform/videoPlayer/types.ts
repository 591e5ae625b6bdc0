import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  uri: string;
  /** Starts at once and shows whole. Otherwise it waits, and fills its box. */
  fullScreen?: boolean;
  onError: () => void;
  style: StyleProp<ViewStyle>;
}
