import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { Icon } from '@/components/Icon';
import { Tile } from '@/components/Tile';
import { TourStep } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';

interface UtilityRowProps {
  notifyCount: number;
  navigation: Pick<Navigation, 'navigate'>;
  /** Shown before the bell and the help button. */
  children?: ReactNode;
}

export function UtilityRow({ notifyCount, navigation, children }: UtilityRowProps) {
  const bellLabel = [t('profileScreen:notifications'), notifyCount].filter(Boolean).join(', ');
  return (
    <View style={styles.row}>
      {children}
      <View style={styles.cell}>
        <Tile aria-label={bellLabel} onPress={() => navigation.navigate('Notifications')}>
          <View>
            <Icon name="bell" size={28} />
            <Badge count={notifyCount} style={styles.badge} />
          </View>
        </Tile>
      </View>
      <TourStep name="help" order={1} text={t('Overlays:help')} style={styles.cell}>
        <Tile aria-label={t('loginScreen:help')} onPress={() => navigation.navigate('Help')}>
          <Icon name="help" size={28} />
        </Tile>
      </TourStep>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 56, gap: (SIZES.BASE * 2) / 3 },
  cell: { flex: 1, flexDirection: 'row' },
  badge: { position: 'absolute', top: -10, start: 16 },
});
