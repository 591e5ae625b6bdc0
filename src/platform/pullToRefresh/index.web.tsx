import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { PullToRefreshProps } from './types';

// The scroll view keeps its own style here, so taking it as well would double its margins.
export function PullToRefresh({ refreshing, onRefresh, color, button, children }: PullToRefreshProps) {
  return (
    <View style={styles.area}>
      {children}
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
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  target: { position: 'absolute', bottom: 0, end: 0, padding: 6 },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
});
