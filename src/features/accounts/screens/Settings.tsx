import { RouteMenu } from '@/components/RouteMenu';
import type { Navigation } from '@/foundation/routes';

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

export const Settings = ({ navigation }: SettingsProps) => (
  <RouteMenu onOpen={(route) => navigation.navigate(route)} rows={[personal, account]} />
);

export const DoctorSettings = ({ navigation }: SettingsProps) => (
  <RouteMenu onOpen={(route) => navigation.navigate(route)} rows={[personal, professional, account]} />
);
