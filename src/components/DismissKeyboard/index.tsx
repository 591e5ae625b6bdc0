import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

/** Closes the on-screen keyboard when the user taps anywhere but on a control. */
export function DismissKeyboard({ children }: { children: ReactNode }) {
  return (
    // This is no `Pressable`, since a screen reader and the tab key would stop at one.
    <View
      style={styles.area}
      onStartShouldSetResponder={() => Keyboard.isVisible()}
      onResponderRelease={() => Keyboard.dismiss()}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flexGrow: 1, flexShrink: 1 } });
