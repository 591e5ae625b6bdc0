import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  uri: string;
  /** The video starts at once and shows whole. Otherwise it waits for a press, and fills its box. */
  fullScreen?: boolean;
  onError: () => void;
  style: StyleProp<ViewStyle>;
}
