import { useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { PullToRefreshProps, RefreshPlaceProps } from './types';

/** The places for the refresh button, by page. A header holds them, and it is mounted apart from its page. */
const places = new Map<string | undefined, Element>();
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function RefreshPlace({ page }: RefreshPlaceProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const place = view.current as unknown as Element;
    places.set(page, place);
    tell();
    return () => {
      if (places.get(page) === place) places.delete(page);
      tell();
    };
  }, [page]);
  return <View ref={view} style={styles.place} />;
}

// We leave out `style`, which is that of the scroll view. In a browser it has this style already, and its margins
// would double.
export function PullToRefresh({ refreshing, onRefresh, color, button, page, children }: PullToRefreshProps) {
  const place = useSyncExternalStore(subscribe, () => places.get(page));
  const disc = (
    <TouchableOpacity
      role="button"
      aria-label={button.label}
      aria-busy={refreshing}
      onPress={onRefresh}
      style={styles.target}
    >
      <View style={styles.disc}>
        {refreshing ? <ActivityIndicator aria-hidden color={color} size={18} /> : button.face}
      </View>
    </TouchableOpacity>
  );
  return (
    <View style={styles.area}>
      {children}
      {place ? createPortal(disc, place) : <View style={styles.ownRow}>{disc}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  // Room for the disc's target and a gap to the header's title. It is there before the disc, or the title would move.
  place: { minWidth: 52 },
  ownRow: { marginEnd: 8 },
  // As wide as a fingertip, with the disc on the page's edge.
  target: { alignSelf: 'flex-end', paddingVertical: 6, paddingStart: 12 },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
