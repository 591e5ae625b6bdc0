import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

/** Closes the on-screen keyboard at a tap that no control inside takes. */
export function DismissKeyboard({ children }: { children: ReactNode }) {
  return (
    // Not a pressable, which a screen reader and the tab key would stop at.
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
