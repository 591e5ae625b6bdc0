import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Icon, type IconName } from '@/components/Icon';
import { MenuTiles } from '@/components/MenuTiles';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import { useIsLow } from '../hooks/useIsLow';

interface MoreProps {
  navigation: Pick<Navigation, 'navigate'>;
  navigateToBrowser: () => void;
  onShare: () => void;
  callLogoutActions: () => void;
}

interface Entry {
  icon: IconName;
  text: TranslationKey;
  /** The privacy policy has none: it opens in the browser. */
  route?: 'Notifications' | 'Records' | 'Settings' | 'Wallet';
}

const notifications: Entry = { icon: 'bell', text: 'profileScreen:notifications', route: 'Notifications' };
const health: Entry = { icon: 'heartPulse', text: 'Menu:health', route: 'Records' };
const settings: Entry = { icon: 'settings', text: 'Menu:settings', route: 'Settings' };
const wallet: Entry = { icon: 'wallet', text: 'Menu:wallet', route: 'Wallet' };
const privacy: Entry = { icon: 'policy', text: 'Menu:privacyPolicy' };

export const MorePatient = (props: MoreProps) => (
  <MoreMenu {...props} tiles={[notifications, health, settings, wallet, privacy]} />
);

export const MoreDoctor = (props: MoreProps) => (
  <MoreMenu {...props} tiles={[notifications, privacy, settings, wallet]} />
);

function MoreMenu({
  tiles,
  navigation,
  navigateToBrowser,
  onShare,
  callLogoutActions,
}: MoreProps & { tiles: Entry[] }) {
  // Up to four tiles make two rows, which fit every phone at full height.
  const isLow = useIsLow() && tiles.length > 4;
  return (
    <>
      <MenuTiles
        low={isLow}
        tiles={tiles.map(({ icon, text, route }) => ({
          icon,
          text: t(text),
          onPress: route ? () => navigation.navigate(route) : navigateToBrowser,
        }))}
      />
      <Block row style={styles.bottomRow}>
        <QuietButton icon="share" text={t('Menu:share')} onPress={onShare} />
        <QuietButton icon="logout" text={t('Menu:logout')} onPress={callLogoutActions} />
      </Block>
    </>
  );
}

function QuietButton({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  return (
    <Touchable role="button" onPress={() => onPress()} style={styles.quiet}>
      <Icon name={icon} color={COLORS.LIGHT_GRAY} />
      <Text h3>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bottomRow: { marginTop: 'auto', paddingVertical: SIZES.BASE * 1.5 },
  quiet: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.BASE / 2,
    minHeight: SIZES.TOUCH_TARGET,
  },
});
