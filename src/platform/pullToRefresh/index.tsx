import { RefreshControl } from 'react-native';
import type { PullToRefreshProps, RefreshPlaceProps } from './types';

export function PullToRefresh({ refreshing, onRefresh, color, style, children }: PullToRefreshProps) {
  return (
    <RefreshControl
      refreshing={refreshing}
      onRefresh={onRefresh}
      tintColor={color}
      colors={[color]}
      style={style}
    >
      {children}
    </RefreshControl>
  );
}

/** A phone's page is pulled down to refresh it, and needs no button. */
export const RefreshPlace = (_: RefreshPlaceProps) => null;
