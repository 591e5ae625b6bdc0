import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';

const personal = {
  icon: 'user',
  label: 'settingsOptiions:personalProfile',
  route: 'PersonalProfile',
} as const;
const professional = {
  icon: 'doctor',
  label: 'settingsOptiions:professional',
  route: 'ProfessionalProfile',
} as const;
const account = {
  icon: 'userSettings',
  label: 'settingsOptiions:accountSettings',
  route: 'AccountSettings',
} as const;

interface SettingsProps {
  navigation: Pick<Navigation, 'navigate'>;
}

export const Settings = (props: SettingsProps) => <SettingsMenu {...props} rows={[personal, account]} />;

export const DoctorSettings = (props: SettingsProps) => (
  <SettingsMenu {...props} rows={[personal, professional, account]} />
);

type Row = typeof personal | typeof professional | typeof account;

function SettingsMenu({ navigation, rows }: SettingsProps & { rows: Row[] }) {
  return (
    <Block style={styles.menu}>
      {rows.map(({ icon, label, route }) => (
        <Touchable key={route} role="button" onPress={() => navigation.navigate(route)} style={styles.row}>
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
  label: { flex: 1, fontSize: 20, lineHeight: 30 },
});
