/*
 * Puts the header row, a heading and the caller's content into a scrolling wrapper. It keeps no
 * state: `loading` and `isFilled` go straight to `AuthHeader`, where they govern the language
 * switch.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Text } from '@/components/Text';
import { SIZES } from '@/foundation/theme';
import { AuthHeader } from './AuthHeader';

interface AuthPageProps {
  title: string;
  loading: boolean;
  /**
   * Left out, it counts as false: a change of language then gives no warning of lost details.
   */
  isFilled?: boolean;
  children: ReactNode;
}

/** The frame of the login and registration pages. */
export function AuthPage({ title, loading, isFilled, children }: AuthPageProps) {
  return (
    <GlobalWrapper scroll style={styles.page}>
      <AuthHeader {...{ loading, isFilled }} />
      <Text h1 bold ternary center role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: SIZES.BASE / 2, paddingHorizontal: SIZES.BASE * 1.5, paddingBottom: SIZES.BASE * 1.5 },
  title: { marginBottom: SIZES.BASE },
});
