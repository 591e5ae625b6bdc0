/*
 * Shows one menu tile for each entry of RECORD_KINDS, in the order of that object's entries.
 * Whichever tile is pressed, its list opens with the same params, or with none.
 */
import { MenuTiles } from '@/components/MenuTiles';
import { t } from '@/foundation/i18n';
import type { Navigation, RouteParams } from '@/foundation/routes';
import { RECORD_KINDS } from '../rules/recordKinds';

interface HealthRecNavProps {
  navigation: Pick<Navigation, 'navigate'>;
  /** The parameters with which each list of records is opened. */
  params?: RouteParams['Records'];
}

export const HealthRecNav = ({ navigation, params }: HealthRecNavProps) => (
  <MenuTiles
    tiles={Object.values(RECORD_KINDS).map(({ icon, title, list }) => ({
      icon,
      text: t(title),
      onPress: () => navigation.navigate(list, params),
    }))}
  />
);
