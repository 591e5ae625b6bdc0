/*
 * Draws a column of large pressable rows from a list of icons, labels and routes, and hands the
 * route of the pressed row back to the caller. Nothing here navigates: what opening a page means
 * is left to `onOpen`. Labels come in as translation keys and are translated on each render.
 */
import { StyleSheet } from 'react-native';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { RouteName } from '@/foundation/routes';
import { COLORS, Layout, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Icon, type IconName } from '../Icon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface RouteMenuProps<Route> {
  /**
   * A route may stand in the list only once, because it is also the React key of its row.
   */
  rows: readonly { icon: IconName; label: TranslationKey; route: Route }[];
  /**
   * Shares its type parameter with `rows`, so a handler can be typed for just the listed routes.
   */
  onOpen: (route: Route) => void;
}

/** A few large rows, each of which opens a page. */
export function RouteMenu<Route extends RouteName>({ rows, onOpen }: RouteMenuProps<Route>) {
  return (
    <Block style={styles.menu}>
      {rows.map(({ icon, label, route }) => (
        <Touchable
          key={route}
          role="button"
          onPress={() => onOpen(route)}
          style={[styles.row, Layout.isTablet && styles.onTablet]}
        >
          <Icon name={icon} size={36} />
          <Text h2 left secondary style={styles.label}>
            {t(label)}
          </Text>
          <Icon name="chevronEnd" size={20} />
        </Touchable>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  menu: { gap: SIZES.BASE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE,
    minHeight: 112,
    paddingStart: SIZES.BASE * 1.5,
    paddingEnd: SIZES.BASE,
    borderRadius: SIZES.BORDER_RADIUS_ACCORDION,
    backgroundColor: COLORS.WHITE,
  },
  // On a tablet the card is so wide that its content looks better a little nearer to the corner.
  onTablet: { paddingStart: SIZES.BASE, paddingBottom: SIZES.BASE / 2 },
  label: { flex: 1, fontSize: 20, lineHeight: 30 },
});
