import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { RefreshPlace } from '@/components/RefreshControl';
import { Text } from '@/components/Text';
import { useReturns } from '@/components/useReturns';
import { fullName } from '@/foundation/format/fullName';
import { SIZES } from '@/foundation/theme';
import type { Profile } from '@/records';
import { useIsOneColumn } from '../hooks/useIsOneColumn';

interface IdentityProps {
  /** Without a profile only the empty picture shows. */
  profile: Profile | null;
  title?: string;
  /** The line under the name. */
  children?: ReactNode;
}

export function Identity({ profile, title, children }: IdentityProps) {
  const name = fullName(profile);
  const isOneColumn = useIsOneColumn();
  // The home stays until the sign-out, so each return to the app tries again to load a missing picture.
  const returns = useReturns();
  return (
    <View style={styles.row}>
      {!(profile && isOneColumn) && (
        <Avatar key={returns} name={name} uri={profile?.user?.imageUrl} size={50} />
      )}
      {!!profile && (
        <View style={styles.lines}>
          <Text h2 bold ternary left numberOfLines={isOneColumn ? 3 : 2} role="heading">
            {title ? `${title} ${name}` : name}
          </Text>
          {children}
        </View>
      )}
      <RefreshPlace />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.BASE * 0.75,
  },
  lines: { flex: 1 },
});
