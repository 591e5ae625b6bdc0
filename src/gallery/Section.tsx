import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { SIZES } from '@/foundation/theme';

interface SectionProps {
  /** The component's name, the same in both languages. */
  title: string;
  children: ReactNode;
}

/** One family of components on the gallery page, its samples one under the other. */
export function Section({ title, children }: SectionProps) {
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <Text h3 bold ternary left role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: SIZES.BASE * 0.75, marginBottom: SIZES.BASE * 1.5 } });
