import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  /** A mouse cannot pull, so a browser shows a button with this name and face. */
  button: { label: string; face: ReactNode };
  /** The button stands in this page's `RefreshPlace`; where there is none, in a row under the content. */
  page?: string;
  /** On Android and in a browser the scroll view hands its style and itself to the control. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export interface RefreshPlaceProps {
  page: string;
}
